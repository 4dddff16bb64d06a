const QUARTERS: Record<string, Record<string, string[]>> = {
  Karnataka: {
    bengaluru: ['Koramangala', 'Indiranagar', 'Jayanagar 4th Block', 'Whitefield ITPL Main Road'],
    mysuru: ['Saraswathipuram', 'Vijayanagar'],
    mangaluru: ['Hampankatta'],
  },
  Kerala: { kochi: ['Marine Drive', 'Kakkanad'], thiruvananthapuram: ['Statue Junction'] },
  Maharashtra: { mumbai: ['Fort', 'Andheri West', 'Powai'], pune: ['Kothrud', 'Viman Nagar'] },
  'Tamil Nadu': { chennai: ['Anna Nagar', 'Adyar'], coimbatore: ['RS Puram'] },
  'West Bengal': { kolkata: ['Salt Lake', 'Park Street'] },
};

/** The bank's branches in a state, by city. */
export const branchesIn = (state: string) =>
  Object.fromEntries(
    Object.entries(QUARTERS[state] ?? { [state.toLowerCase()]: ['Main Branch'] }).map(([city, quarters]) => [
      city,
      quarters.map((branchName, index) => ({
        branchName,
        bosCode: `${city.slice(0, 3).toUpperCase()}${100 + index}`,
      })),
    ]),
  );
