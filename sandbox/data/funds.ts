import { fundHouses } from './investing.ts';

/** What a fund's equity or debt part is invested in: security, kind, sector or rating, size, share in per cent. */
type Basket = [name: string, kind: string, group: string, bucket: string, share: number][];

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

export type Asset = 'Equity' | 'Debt' | 'Commodities';

export interface Fund {
  id: number;
  name: string;
  fullName: string;
  house: { id: number; name: string };
  category: { id: number; name: string };
  /** Of one unit today, in rupees. */
  price: number;
  /** In per cent a year. */
  growth: number;
  /** A value of the app's RECOMMENDATIONTYPE. */
  recommendation: number;
  registrar: 1 | 2;
  /** For tax: as equity or as debt. */
  taxAsset: { id: number; name: string };
  /** In per cent. */
  mix: Partial<Record<Asset, number>>;
  equity: Basket;
  debt: Basket;
  debtFigures: number[];
}

type FundRow = [
  house: string,
  name: string,
  category: string,
  price: number,
  growth: number,
  mix: Fund['mix'],
  equity?: keyof typeof EQUITY,
  debt?: keyof typeof DEBT,
];

// At these prices a rupee buys whole thousandths of a unit, so that any holding can be worth round rupees.
const ROWS: FundRow[] = [
  ['Northstar', 'Bluechip Fund', 'Equity: Large Cap', 125, 14.5, { Equity: 100 }, 'large'],
  ['Aravalli', 'Flexi Cap Fund', 'Equity: Flexi Cap', 62.5, 12.5, { Equity: 100 }, 'large'],
  ['Coromandel', 'Mid Cap Opportunities Fund', 'Equity: Mid Cap', 250, 18, { Equity: 100 }, 'mid'],
  ['Everest Peak', 'Small Cap Fund', 'Equity: Small Cap', 31.25, -4, { Equity: 100 }, 'small'],
  ['Banyan', 'ELSS Tax Saver Fund', 'Equity: ELSS', 100, 11.5, { Equity: 100 }, 'large'],
  [
    'Deccan',
    'Balanced Advantage Fund',
    'Hybrid: Dynamic Asset Allocation',
    40,
    9,
    { Equity: 65, Debt: 35 },
    'large',
    'corporate',
  ],
  ['Banyan', 'Corporate Bond Fund', 'Debt: Corporate Bond', 20, 7, { Debt: 100 }, undefined, 'corporate'],
  ['Godavari', 'Gilt Fund', 'Debt: Gilt', 50, 6.8, { Debt: 100 }, undefined, 'gilt'],
  ['Harbour', 'Liquid Fund', 'Debt: Liquid', 1000, 6.4, { Debt: 100 }, undefined, 'liquid'],
  ['Harbour', 'Gold Savings Fund', 'Others: Gold', 15.625, 13, { Commodities: 100 }],
  // Nobody holds these yet.
  ['Northstar', 'Flexi Cap Fund', 'Equity: Flexi Cap', 80, 15.2, { Equity: 100 }, 'large'],
  ['Northstar', 'Mid Cap Fund', 'Equity: Mid Cap', 160, 19.4, { Equity: 100 }, 'mid'],
  ['Northstar', 'ELSS Tax Saver Fund', 'Equity: ELSS', 50, 13.1, { Equity: 100 }, 'large'],
  ['Aravalli', 'Large Cap Fund', 'Equity: Large Cap', 32, 12.2, { Equity: 100 }, 'large'],
  ['Aravalli', 'Small Cap Fund', 'Equity: Small Cap', 25, 21.3, { Equity: 100 }, 'small'],
  ['Banyan', 'Liquid Fund', 'Debt: Liquid', 2000, 6.5, { Debt: 100 }, undefined, 'liquid'],
  ['Coromandel', 'Large Cap Fund', 'Equity: Large Cap', 64, 11.8, { Equity: 100 }, 'large'],
  [
    'Coromandel',
    'Aggressive Hybrid Fund',
    'Hybrid: Aggressive',
    40,
    11.1,
    { Equity: 70, Debt: 30 },
    'large',
    'corporate',
  ],
  ['Deccan', 'Corporate Bond Fund', 'Debt: Corporate Bond', 25, 7.2, { Debt: 100 }, undefined, 'corporate'],
  ['Deccan', 'Small Cap Fund', 'Equity: Small Cap', 50, 17.6, { Equity: 100 }, 'small'],
  ['Everest Peak', 'Bluechip Fund', 'Equity: Large Cap', 100, 12.9, { Equity: 100 }, 'large'],
  ['Everest Peak', 'Gilt Fund', 'Debt: Gilt', 40, 6.6, { Debt: 100 }, undefined, 'gilt'],
  ['Godavari', 'Flexi Cap Fund', 'Equity: Flexi Cap', 20, 13.7, { Equity: 100 }, 'large'],
  ['Indigo Sky', 'Mid Cap Fund', 'Equity: Mid Cap', 125, 16.2, { Equity: 100 }, 'mid'],
  ['Konark', 'Gold Fund', 'Others: Gold', 20, 12.8, { Commodities: 100 }],
  ['Monsoon', 'Multi Asset Fund', 'Hybrid: Multi Asset', 16, 10.4, { Equity: 60, Debt: 40 }, 'large', 'gilt'],
];

/** What the analysts propose, in three baskets: two equity funds, one of debt, one of gold. */
export const PROPOSED = [
  ['Northstar Bluechip', 'Aravalli Flexi Cap', 'Banyan Corporate Bond', 'Harbour Gold'],
  ['Everest Peak Bluechip', 'Northstar Mid Cap', 'Everest Peak Gilt', 'Harbour Gold'],
  ['Coromandel Large Cap', 'Godavari Flexi Cap', 'Deccan Corporate Bond', 'Harbour Gold'],
];

/** Of new funds alone. */
const NEW_CATEGORIES = ['Equity: Thematic', 'Equity: Index', 'Debt: Short Duration'];

const CATEGORIES = [...new Set([...ROWS.map(([, , category]) => category), ...NEW_CATEGORIES])];

/** Tax savers go by the number that the app looks for. */
const TAX_SAVER = 23;
const categoryId = (name: string) => (name.endsWith('ELSS') ? TAX_SAVER : CATEGORIES.indexOf(name) + 1);

/** What the app calls each kind of asset. */
export const ASSETS = { Equity: 5, Debt: 4, Hybrid: 9, Others: 3 } as const;
export const assetOf = (category: string) => category.split(':')[0] as keyof typeof ASSETS;

export const instrumentCategories = CATEGORIES.map(name => ({
  id: categoryId(name),
  name,
  assetId: ASSETS[assetOf(name)],
}));

/** Every fund that can be bought, those first that the seeded customers hold. */
export const funds: Fund[] = ROWS.map(([house, name, category, price, growth, mix, equity, debt], place) => {
  const { id, name: houseName } = fundHouses.find(one => one.name.startsWith(house))!;
  const isEquity = (mix.Equity ?? 0) >= 65;
  return {
    id: 1001 + place,
    name: `${house} ${name}`,
    fullName: `${house} ${name} - Direct Plan - Growth`,
    house: { id, name: houseName },
    category: { id: categoryId(category), name: category },
    price,
    growth,
    // Nobody recommends what loses money.
    recommendation: PROPOSED.flat().some(proposed => `${house} ${name}`.startsWith(proposed))
      ? 1
      : 1 + (growth < 0 ? 2 : place % 3),
    registrar: place % 2 ? 2 : 1,
    taxAsset: isEquity ? { id: 1, name: 'Equity' } : { id: 2, name: 'Debt' },
    mix,
    equity: equity ? EQUITY[equity] : [],
    debt: debt ? DEBT[debt] : [],
    debtFigures: debt ? DEBT_FIGURES[debt] : [],
  };
});

/** More than a page of a search holds. Money comes into them only from each other. */
export const seriesFunds: Fund[] = Array.from({ length: 102 }, (_, place) => {
  const name = `Veltra Index Series ${place + 1}`;
  const { id, name: house } = fundHouses.find(one => one.name.startsWith('Veltra'))!;
  return {
    ...funds[0],
    id: 3001 + place,
    name,
    fullName: `${name} - Direct Plan - Growth`,
    house: { id, name: house },
    price: 100,
  };
});

/** Funds with names of the longest kind. They can be bought only by those who hold them. */
export const longNamedFunds: Fund[] = Array.from({ length: 200 }, (_, index) => {
  const place = index + 1;
  const fund = funds[place % funds.length];
  const name = `${fund.name} Series ${place}`;
  const fullName = `${name} - Direct Plan - Reinvestment of Income Distribution cum Capital Withdrawal Option`;
  return { ...fund, id: 20_000 + place, name, fullName };
});

/** By a few letters of its name, for the seeds. */
export const fundNamed = (name: string): Fund => {
  const found = [...funds, ...seriesFunds].find(fund => fund.name.includes(name));
  if (!found) throw new Error(`No fund is called ${name}`);
  return found;
};
