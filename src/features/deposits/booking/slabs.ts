import type { Tenure } from '#/components/global/fields/tenure';
import { array, type Infer, number, object, required, string } from '#/core/schema';
import { intrestRateDifference } from '../summary';

/** The tenures from which the bank pays more interest: "2Years 0Months 0Days". */
const Slabs = array(object({ tenureSlab: required(string), rate: required(number) }));

/** The interest slabs in the remote configuration. */
export const InterestTenures = object({ FD: Slabs, RD: Slabs });
export type InterestTenures = Infer<typeof InterestTenures>;

/** The bank counts 360 days a year here, and 30 a month. */
const daysIn = ({ year, month, day }: Tenure) => year * 360 + month * 30 + day;

function tenureIn(slab: string): Tenure {
  const countOf = (unit: string) => {
    const text = slab.split(' ').findLast(one => one.includes(unit));
    return (text && Number.parseInt(text, 10)) || 0;
  };
  return { year: countOf('Years'), month: countOf('Months'), day: countOf('Days') };
}

/** The next longer tenure with a slab of its own, if its rate is better. */
export function betterTenure(slabs: InterestTenures['FD'] = [], tenure: Tenure, rate?: number) {
  const longer = slabs
    .map(slab => ({ ...slab, tenure: tenureIn(slab.tenureSlab) }))
    .map(slab => ({ ...slab, extraDays: daysIn(slab.tenure) - daysIn(tenure) }))
    .filter(({ extraDays }) => extraDays > 0)
    // If two are equally near, the order of the list decides.
    .sort((a, b) => a.extraDays - b.extraDays);
  if (!longer.length || rate === undefined) return undefined;
  const [{ extraDays, tenure: next, rate: nextRate }] = longer;
  const extraRate = intrestRateDifference(nextRate, rate);
  return extraRate > 0 ? { tenure: next, extraDays, extraRate } : undefined;
}
