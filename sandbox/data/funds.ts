/*
 * Expands compact rows into complete funds, by looking up the house, the category's id and the
 * shared baskets of securities through names and keys. Two further lists are made from the
 * finished funds: a numbered series that copies the first fund, and long-named copies that cycle
 * through all of them. Everything is computed once when the module loads, so the tables have to be
 * defined before the lists that read them. Ids come from positions, which makes the order of the
 * rows part of the data.
 */
import { fundHouses } from './investing.ts';

/** The securities in a fund's equity or debt part: name, kind, sector or rating, size, share in per cent. */
type Basket = [name: string, kind: string, group: string, bucket: string, share: number][];

/**
 * The shares in each basket add up to 100, also for funds that have only a part of their mix in
 * equity. Funds with the same key share one array, so changing it through one fund would change it
 * for the others. A company that is in two baskets has the same sector and size in both.
 */
const EQUITY: Record<'large' | 'mid' | 'small', Basket> = {
  large: [
    ['Sagarmatha Bank Ltd', 'Equity', 'Financial Services', 'Large Cap', 21],
    ['Meghdoot Technologies Ltd', 'Equity', 'Information Technology', 'Large Cap', 17],
    ['Vindhya Energy Ltd', 'Equity', 'Oil and Gas', 'Large Cap', 14],
    ['Jal Tarang Consumer Ltd', 'Equity', 'Consumer Goods', 'Large Cap', 12],
    ['Navratna Motors Ltd', 'Equity', 'Automobile', 'Large Cap', 11],
    ['Sanjeevani Pharma Ltd', 'Equity', 'Healthcare', 'Large Cap', 9],
    ['Ganga Cement Ltd', 'Equity', 'Construction', 'Mid Cap', 8],
    ['Net receivables', 'Cash', 'Others', 'Others', 8],
  ],
  mid: [
    ['Pinaka Precision Engineering Ltd', 'Equity', 'Capital Goods', 'Mid Cap', 22],
    ['Tapti Finance Ltd', 'Equity', 'Financial Services', 'Mid Cap', 20],
    ['Kaveri Agro Sciences Ltd', 'Equity', 'Chemicals', 'Mid Cap', 18],
    ['Meghdoot Technologies Ltd', 'Equity', 'Information Technology', 'Large Cap', 15],
    ['Chandrika Textiles Ltd', 'Equity', 'Textiles', 'Small Cap', 13],
    ['Net receivables', 'Cash', 'Others', 'Others', 12],
  ],
  small: [
    ['Chandrika Textiles Ltd', 'Equity', 'Textiles', 'Small Cap', 26],
    ['Himgiri Hotels Ltd', 'Equity', 'Services', 'Small Cap', 24],
    ['Rudraksh Electronics Ltd', 'Equity', 'Information Technology', 'Small Cap', 22],
    ['Kaveri Agro Sciences Ltd', 'Equity', 'Chemicals', 'Mid Cap', 18],
    ['Net receivables', 'Cash', 'Others', 'Others', 10],
  ],
};

/**
 * As with equity, each basket adds up to 100 and is shared between funds. A new key also needs a
 * row in `DEBT_FIGURES`, since one key from the fund's row is used for both.
 */
const DEBT: Record<'gilt' | 'corporate' | 'liquid', Basket> = {
  gilt: [
    ['7.18% Government of India 2033', 'Government Securities', 'Sovereign', '', 58],
    ['7.30% Government of India 2053', 'Government Securities', 'Sovereign', '', 34],
    ['Repo', 'Cash', 'Cash and Equivalents', '', 8],
  ],
  corporate: [
    ['Sagarmatha Bank Ltd 2028', 'Corporate Bonds', 'AAA', '', 38],
    ['Rural Roads Finance Corporation 2029', 'Corporate Bonds', 'AAA', '', 30],
    ['Tapti Finance Ltd 2027', 'Corporate Bonds', 'AA+', '', 20],
    ['7.18% Government of India 2033', 'Government Securities', 'Sovereign', '', 12],
  ],
  liquid: [
    ['182 Days Treasury Bill', 'Treasury Bills', 'Sovereign', '', 46],
    ['Sagarmatha Bank Ltd (90 days)', 'Certificates of Deposit', 'A1+', '', 36],
    ['Repo', 'Cash', 'Cash and Equivalents', '', 18],
  ],
};

/** Years to maturity, modified duration, yield. */
const DEBT_FIGURES = { gilt: [11.4, 7.2, 7.05], corporate: [3.6, 2.9, 7.62], liquid: [0.3, 0.28, 6.9] };

/**
 * What a fund's money is in. This differs from the keys of `ASSETS`, which come from category
 * names: a hybrid fund has a mix of equity and debt, and a gold fund of the category group Others
 * has commodities.
 */
export type Asset = 'Equity' | 'Debt' | 'Commodities';

/**
 * A complete fund. Copies made by spreading share the nested objects, such as the mix and the
 * baskets, with the fund they were made from, so treat those as read-only.
 */
export interface Fund {
  /**
   * Each list has its own range: 1001 to 1026 for the funds from rows, 3001 to 3102 for the
   * series, and 20001 to 20200 for the long names. An id is therefore unique across all three as
   * long as the ranges stay apart.
   */
  id: number;
  name: string;
  fullName: string;
  /**
   * The name here is the full one from the list of fund houses, which can be longer than the one
   * in the row.
   */
  house: { id: number; name: string };
  category: { id: number; name: string };
  /** The price of one unit today, in rupees. */
  price: number;
  /** Yearly growth in per cent, over the last years. */
  growth: number;
  /** YYYY-MM-DD */
  launched: string;
  /** A value of the app's RECOMMENDATIONTYPE. */
  recommendation: number;
  /**
   * Alternates with the position of the row, starting with 1, so that both values occur.
   */
  registrar: 1 | 2;
  /** How the fund is taxed, as equity or as debt. */
  taxAsset: { id: number; name: string };
  /** In per cent. */
  mix: Partial<Record<Asset, number>>;
  /**
   * Empty if the row names no equity basket, as for debt and gold funds.
   */
  equity: Basket;
  debt: Basket;
  /**
   * Years to maturity, modified duration and yield, in this order. Empty for a fund without a debt
   * basket, so check the length before reading a figure.
   */
  debtFigures: number[];
}

/**
 * A pure debt fund has to put undefined in the place of the equity basket, because the items are
 * told apart by position only. A gold fund leaves out both.
 */
type FundRow = [
  house: string,
  name: string,
  category: string,
  price: number,
  growth: number,
  launched: string,
  mix: Fund['mix'],
  equity?: keyof typeof EQUITY,
  debt?: keyof typeof DEBT,
];

/**
 * Positions matter here. They decide a fund's id, its registrar and, unless it is proposed or
 * loses money, its recommendation. They also number the categories and settle which fund a search
 * by part of a name finds first. A row inserted in the middle shifts all of these for the rows
 * after it. Even at the end, a row with a new category moves the ids of the categories that only
 * new funds have.
 */
const ROWS: FundRow[] = [
  ['Northstar', 'Bluechip Fund', 'Equity: Large Cap', 124.8137, 14.5, '2009-04-17', { Equity: 100 }, 'large'],
  ['Aravalli', 'Flexi Cap Fund', 'Equity: Flexi Cap', 62.4873, 12.5, '2011-02-08', { Equity: 100 }, 'large'],
  [
    'Coromandel',
    'Mid Cap Opportunities Fund',
    'Equity: Mid Cap',
    249.6128,
    18,
    '2007-06-25',
    { Equity: 100 },
    'mid',
  ],
  [
    'Everest Peak',
    'Small Cap Fund',
    'Equity: Small Cap',
    31.2459,
    -4,
    '2014-10-13',
    { Equity: 100 },
    'small',
  ],
  ['Banyan', 'ELSS Tax Saver Fund', 'Equity: ELSS', 99.7364, 11.5, '2006-03-31', { Equity: 100 }, 'large'],
  [
    'Deccan',
    'Balanced Advantage Fund',
    'Hybrid: Dynamic Asset Allocation',
    39.8642,
    9,
    '2010-08-11',
    { Equity: 65, Debt: 35 },
    'large',
    'corporate',
  ],
  [
    'Banyan',
    'Corporate Bond Fund',
    'Debt: Corporate Bond',
    20.1385,
    7,
    '2016-11-21',
    { Debt: 100 },
    undefined,
    'corporate',
  ],
  ['Godavari', 'Gilt Fund', 'Debt: Gilt', 49.7231, 6.8, '2002-09-16', { Debt: 100 }, undefined, 'gilt'],
  [
    'Harbour',
    'Liquid Fund',
    'Debt: Liquid',
    2318.4052,
    6.4,
    '2013-01-02',
    { Debt: 100 },
    undefined,
    'liquid',
  ],
  ['Harbour', 'Gold Savings Fund', 'Others: Gold', 24.3817, 13, '2015-05-06', { Commodities: 100 }],
  // No customer holds these yet.
  ['Northstar', 'Flexi Cap Fund', 'Equity: Flexi Cap', 80.2946, 15.2, '2012-07-19', { Equity: 100 }, 'large'],
  ['Northstar', 'Mid Cap Fund', 'Equity: Mid Cap', 159.4408, 19.4, '2010-09-27', { Equity: 100 }, 'mid'],
  ['Northstar', 'ELSS Tax Saver Fund', 'Equity: ELSS', 50.3162, 13.1, '2013-12-18', { Equity: 100 }, 'large'],
  ['Aravalli', 'Large Cap Fund', 'Equity: Large Cap', 32.0754, 12.2, '2016-05-30', { Equity: 100 }, 'large'],
  ['Harbour', 'Small Cap Fund', 'Equity: Small Cap', 25.1893, 21.3, '2019-02-11', { Equity: 100 }, 'small'],
  ['Banyan', 'Liquid Fund', 'Debt: Liquid', 2987.6614, 6.5, '2009-06-08', { Debt: 100 }, undefined, 'liquid'],
  [
    'Coromandel',
    'Large Cap Fund',
    'Equity: Large Cap',
    63.8517,
    11.8,
    '2010-01-21',
    { Equity: 100 },
    'large',
  ],
  [
    'Coromandel',
    'Aggressive Hybrid Fund',
    'Hybrid: Aggressive',
    40.2268,
    11.1,
    '2013-04-02',
    { Equity: 70, Debt: 30 },
    'large',
    'corporate',
  ],
  [
    'Deccan',
    'Corporate Bond Fund',
    'Debt: Corporate Bond',
    24.9073,
    7.2,
    '2013-09-24',
    { Debt: 100 },
    undefined,
    'corporate',
  ],
  ['Deccan', 'Small Cap Fund', 'Equity: Small Cap', 50.1429, 17.6, '2016-03-14', { Equity: 100 }, 'small'],
  [
    'Everest Peak',
    'Bluechip Fund',
    'Equity: Large Cap',
    100.3846,
    12.9,
    '2007-11-05',
    { Equity: 100 },
    'large',
  ],
  ['Everest Peak', 'Gilt Fund', 'Debt: Gilt', 40.0981, 6.6, '2005-04-18', { Debt: 100 }, undefined, 'gilt'],
  ['Godavari', 'Flexi Cap Fund', 'Equity: Flexi Cap', 20.0635, 13.7, '2021-02-15', { Equity: 100 }, 'large'],
  ['Indigo Sky', 'Mid Cap Fund', 'Equity: Mid Cap', 124.5572, 16.2, '2010-11-29', { Equity: 100 }, 'mid'],
  ['Konark', 'Gold Fund', 'Others: Gold', 20.1217, 12.8, '2018-08-20', { Commodities: 100 }],
  [
    'Monsoon',
    'Multi Asset Fund',
    'Hybrid: Multi Asset',
    14.7312,
    10.4,
    '2023-02-06',
    { Equity: 60, Debt: 40 },
    'large',
    'gilt',
  ],
];

/** The analysts' proposal in three baskets, each with two equity funds, a debt fund and a gold fund. */
export const PROPOSED = [
  ['Northstar Bluechip', 'Aravalli Flexi Cap', 'Banyan Corporate Bond', 'Harbour Gold'],
  ['Everest Peak Bluechip', 'Northstar Mid Cap', 'Everest Peak Gilt', 'Harbour Gold'],
  ['Coromandel Large Cap', 'Godavari Flexi Cap', 'Deccan Corporate Bond', 'Harbour Gold'],
];

/** Categories that only new funds have. */
const NEW_CATEGORIES = ['Equity: Thematic', 'Equity: Index', 'Debt: Short Duration'];

/**
 * The set drops duplicates but keeps the order of first appearance, and the ids are counted from
 * that order. There are 15 names now, so the counted ids stay below the fixed one for tax savers.
 */
const CATEGORIES = [...new Set([...ROWS.map(([, , category]) => category), ...NEW_CATEGORIES])];

/** The category that the app knows as tax savers. */
const TAX_SAVER = 23;
/**
 * Counts from 1: 'Equity: Flexi Cap' is the second category and gets 2. ELSS is fifth but gets the
 * fixed id, so 5 isn't given to any category. A name that isn't in the list would get 0, because
 * `indexOf` returns -1.
 */
const categoryId = (name: string) => (name.endsWith('ELSS') ? TAX_SAVER : CATEGORIES.indexOf(name) + 1);

/** The app's ids for each kind of asset. */
export const ASSETS = { Equity: 5, Debt: 4, Hybrid: 9, Others: 3 } as const;
/**
 * Takes the part before the colon, so 'Hybrid: Aggressive' gives Hybrid. The cast isn't checked: a
 * category with another beginning would end up without an asset id.
 */
export const assetOf = (category: string) => category.split(':')[0] as keyof typeof ASSETS;

/**
 * Built from all names and not from the funds, so it also has the categories that no row uses.
 */
export const instrumentCategories = CATEGORIES.map(name => ({
  id: categoryId(name),
  name,
  assetId: ASSETS[assetOf(name)],
}));

/** All funds that can be bought. Those that the seeded customers hold come first. */
export const funds: Fund[] = ROWS.map(
  ([house, name, category, price, growth, launched, mix, equity, debt], index) => {
    // The first house whose name starts with the row's text is taken. The exclamation mark only
    // satisfies the type checker: without a match, the destructuring throws while the module
    // loads.
    const { id, name: houseName } = fundHouses.find(one => one.name.startsWith(house))!;
    // From 65 per cent on, a fund counts as equity for tax. A mix of 65 and 35 just gets there,
    // one of 60 and 40 is taxed as debt, and so is gold, whose missing equity share counts as 0.
    const isEquity = (mix.Equity ?? 0) >= 65;
    return {
      id: 1001 + index,
      name: `${house} ${name}`,
      fullName: `${house} ${name} - Regular Plan - Growth`,
      house: { id, name: houseName },
      category: { id: categoryId(category), name: category },
      price,
      growth,
      launched,
      // Funds that lose money aren't recommended.
      recommendation: PROPOSED.flat().some(proposed => `${house} ${name}`.startsWith(proposed))
        ? 1
        : 1 + (growth < 0 ? 2 : index % 3),
      registrar: index % 2 ? 2 : 1,
      taxAsset: isEquity ? { id: 1, name: 'Equity' } : { id: 2, name: 'Debt' },
      mix,
      equity: equity ? EQUITY[equity] : [],
      debt: debt ? DEBT[debt] : [],
      debtFigures: debt ? DEBT_FIGURES[debt] : [],
    };
  },
);

/** More funds than fit on a page of a search. They can't be bought, only be the target of a switch or transfer. */
export const seriesFunds: Fund[] = Array.from({ length: 102 }, (_, index) => {
  const name = `Veltra Index Series ${index + 1}`;
  // The house's name is renamed because `name` is already the fund's. The copy below takes
  // whatever it doesn't override from the first fund, including category, mix, growth and launch
  // date.
  const { id, name: house } = fundHouses.find(one => one.name.startsWith('Veltra'))!;
  return {
    ...funds[0],
    id: 3001 + index,
    name,
    fullName: `${name} - Regular Plan - Growth`,
    house: { id, name: house },
    price: 100,
  };
});

/** Funds with very long names. Only customers who hold them can buy them. */
export const longNamedFunds: Fund[] = Array.from({ length: 200 }, (_, index) => {
  const number = index + 1;
  // The numbers start at 1, so the first copy is made from the second fund, and number 26 wraps
  // around to the first one.
  const fund = funds[number % funds.length];
  // With 200 copies of 26 funds, each fund is used seven or eight times. The number is what keeps
  // the names distinct.
  const name = `${fund.name} Series ${number}`;
  const fullName = `${name} - Regular Plan - Reinvestment of Income Distribution cum Capital Withdrawal Option`;
  return { ...fund, id: 20_000 + number, name, fullName };
});

/** Finds a fund by a part of its name, for the seeded data. */
export const fundByName = (name: string): Fund => {
  // Capitals count, and the first match wins, with the funds from rows before the series. 'Flexi
  // Cap' fits several funds and gives the one from Aravalli. Funds with long names aren't
  // searched.
  const found = [...funds, ...seriesFunds].find(fund => fund.name.includes(name));
  // Stops at the wrong name itself. Otherwise undefined would travel on into orders and plans and
  // fail somewhere less obvious.
  if (!found) throw new Error(`There is no fund named ${name}`);
  return found;
};
