import type { DepositCode } from '../records/deposits.ts';

export interface DepositOffer {
  code: DepositCode;
  /** Recurring deposits have none. */
  type?: 'FD' | 'TS';
  instrumentId: number;
  /** The smallest and the largest amount, in rupees. */
  amounts: [min: number, max: number];
  /** The shortest and the longest tenure, in months. */
  months: [min: number, max: number];
  /** The interest rates in per cent a year, each from this number of months on. */
  rates: [months: number, rate: number][];
}

/** The deposits that customers can open, and what they earn. */
export const depositOffers: DepositOffer[] = [
  {
    code: 'FD_C',
    type: 'FD',
    instrumentId: 9001,
    amounts: [5000, 49_900_000],
    months: [0, 120],
    rates: [
      [0, 5.5],
      [6, 6.75],
      [12, 7.25],
      [24, 7.5],
      [48, 7],
    ],
  },
  {
    code: 'RD_C',
    instrumentId: 9002,
    amounts: [500, 19_900_000],
    months: [6, 120],
    rates: [
      [0, 6.5],
      [24, 7],
      [36, 7.1],
    ],
  },
  {
    code: 'Tax Saving_T',
    type: 'TS',
    instrumentId: 9003,
    amounts: [5000, 150_000],
    months: [60, 60],
    rates: [[0, 7.1]],
  },
];

/** The tenures with better interest, which the app suggests. */
export const depositInterestTenures = {
  FD: [
    { tenureSlab: '2Years 0Months 0Days', rate: 7.5 },
    { tenureSlab: '3Years 0Months 0Days', rate: 7.5 },
  ],
  RD: [
    { tenureSlab: '2Years 0Months', rate: '7.0' },
    { tenureSlab: '3Years 0Months', rate: '7.1' },
  ],
};

/** The bank's codes for deposits, among its global options. */
export const depositOptions = {
  DEPOSITINSTRUMENT: {
    BOSCODES: { FD: { value: 'FD_C' }, RD: { value: 'RD_C' }, TS: { value: 'Tax Saving_T' } },
    FDTYPES: { FD: { value: 'FD' }, TS: { value: 'TS' } },
  },
  DEPOSITDETAILSINTERESTPAYMENTFREQUENCY: {
    REINVESTMENT: { value: 'Reinvestment' },
    MIP: { value: 'MIP' },
    QIP: { value: 'QIP' },
    DAYS: { value: 'Days' },
  },
  DEPOSITDETAILSACTIONONMATURITY: {
    renewPrincipalAndInterest: { label: 'Renew Principal and Interest', value: 1, sequence: 1 },
    renewPrincipal: { label: 'Renew Principal', value: 2, sequence: 2 },
    doNoRenew: { label: 'Do not Renew', value: 3, sequence: 3 },
    maturityToAccount: { label: 'Credit to Account', value: 4, sequence: 1 },
    maturityProceedsToFDPI: { label: 'Open an FD, Renew Principal and Interest', value: 5, sequence: 2 },
    maturityProceedsToFDP: { label: 'Open an FD, Renew Principal', value: 6, sequence: 3 },
  },
};
