import {
  array,
  defaultToEmpty,
  type Infer,
  nullable,
  number,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';

const figure = nullable(number);

/**
 * Totals are in rupees, shares in per cent. Fields with `_v1` leave out mutual funds. Null means that the bank couldn't
 * compute a figure.
 */
export const DematSummary = object({
  totalMktVal: figure,
  totalMF: figure,
  totalEquity: figure,
  totalOther: figure,
  mfPercentage: figure,
  equityPercentage: figure,
  otherPercentage: figure,
  totalMktVal_v1: figure,
  totalEquity_v1: figure,
  totalOther_v1: figure,
  equityPercentage_v1: figure,
  otherPercentage_v1: figure,
});
export type DematSummary = Infer<typeof DematSummary>;

/** A security in a demat account, or one that is being transferred into it. */
export const DematHolding = object({
  instrumentName: string,
  isin: string,
  /** The kind of balance: "Free Balance", "Pledged", "Pending Demat" … */
  accountType: string,
  quantity: number,
  currentValue: number,
  /** "EQ" stocks, "OT" bonds and others, "MF" mutual funds. */
  sectp: string,
});
export type DematHolding = Infer<typeof DematHolding>;

export const DematAccount = object({
  /** The bank's id at the depository, and that of the account. */
  dpId: string,
  dematAcctNum: required(withDefault('0', string)),
  depository: string,
  firstHolderName: string,
  secondHolderName: string,
  thirdHolderName: string,
  holdinglist: array(DematHolding),
  /** Paper certificates that are being converted. */
  pendingDematHoldingList: array(DematHolding),
  summary: DematSummary,
});
export type DematAccount = Infer<typeof DematAccount>;

const DematAccounts = object({
  summary: DematSummary,
  demats: required(withDefault([], array(DematAccount))),
});

/** Missing data, or an empty body, means that the customer has no demat accounts. */
export const DematHoldingStatement = defaultToEmpty(
  object({
    data: required(defaultToEmpty(DematAccounts)),
    /** When the depositories were last asked, and the result: "success", or still in progress. */
    latestDataPullDate: string,
    latestDataPullStatus: string,
  }),
);
export type DematHoldingStatement = Infer<typeof DematHoldingStatement>;
