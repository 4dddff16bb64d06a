/** The passbook's categories of spending, with their colours. */
export const spendCategories = {
  Groceries: '#28BD9A',
  'Food & Dining': '#FEC93B',
  'Bills & Rent': '#7454F2',
  Shopping: '#ED5A6E',
  Travel: '#4BB3F6',
} as const;

export type SpendCategory = keyof typeof spendCategories;

/** A monthly transaction: its day, its text, and the amount in rupees. Payments are negative. */
export interface Standing {
  day: number;
  narration: string;
  amount: number;
  category?: SpendCategory;
  isLoan?: boolean;
}

export const standing = {
  salary: [
    { day: 1, narration: 'NEFT/TRIVENI SOFTWARE LTD/SALARY', amount: 148_500 },
    { day: 2, narration: 'IMPS/TRANSFER TO OWN ACCOUNT', amount: -24_000 },
    { day: 12, narration: 'NACH/PLENVIA MUTUAL FUNDS/SIP', amount: -30_000 },
    { day: 3, narration: 'UPI/R KRISHNAN/HOUSE RENT', amount: -32_000, category: 'Bills & Rent' },
    {
      day: 5,
      narration: 'NACH/KAVERI HOUSING FINANCE/EMI',
      amount: -18_750,
      category: 'Bills & Rent',
      isLoan: true,
    },
    { day: 7, narration: 'BILLPAY/DHARINI POWER', amount: -2_184, category: 'Bills & Rent' },
    { day: 10, narration: 'BILLPAY/AKASH BROADBAND', amount: -1_179, category: 'Bills & Rent' },
  ],
  household: [
    { day: 2, narration: 'IMPS/TRANSFER FROM OWN ACCOUNT', amount: 24_000 },
    { day: 6, narration: 'NACH/VIDYA NIKETAN SCHOOL/FEES', amount: -8_400, category: 'Bills & Rent' },
  ],
  business: [
    { day: 4, narration: 'RTGS/MALHAR TRADERS/INVOICE', amount: 96_000 },
    { day: 9, narration: 'NEFT/CHINAR PACKAGING/INVOICE', amount: -71_500, category: 'Shopping' },
  ],
  quiet: [],
} satisfies Record<string, Standing[]>;

/** Irregular purchases: the text, the category, and the range of the amount. */
export const purchases: [narration: string, category: SpendCategory, least: number, most: number][] = [
  ['UPI/DAILY BASKET/GROCERIES', 'Groceries', 180, 1_450],
  ['UPI/SABZI MANDI/VEGETABLES', 'Groceries', 60, 420],
  ['UPI/NANDINI DAIRY', 'Groceries', 54, 260],
  ['UPI/CHAI POINT 24', 'Food & Dining', 40, 220],
  ['POS/SPICE ROUTE RESTAURANT', 'Food & Dining', 650, 2_900],
  ['UPI/TIFFIN BOX', 'Food & Dining', 120, 480],
  ['UPI/CITY METRO/CARD RECHARGE', 'Travel', 200, 500],
  ['UPI/SAWARI CABS', 'Travel', 95, 640],
  ['POS/HIGHWAY FUEL STATION', 'Travel', 1_200, 3_100],
  ['POS/RANG FASHION STORE', 'Shopping', 799, 4_499],
  ['ECOM/BAZAAR ONLINE', 'Shopping', 249, 3_799],
  ['UPI/AROGYA PHARMACY', 'Shopping', 85, 960],
];
