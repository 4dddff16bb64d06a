import { list, needed, number, orNull, type Read, record, text } from '#/core/records';

const figure = orNull(number);

/**
 * Totals in rupees and shares in per cent. `_v1` leaves mutual funds out. A null is a figure that the bank couldn't
 * work out.
 */
export const DematSummary = record({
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
export type DematSummary = Read<typeof DematSummary>;

/** A security in a demat account, or one that is on its way into it. */
export const DematHolding = record({
  instrumentName: text,
  isin: text,
  /** The kind of balance: "Free Balance", "Pledged", "Pending Demat" … */
  accountType: text,
  quantity: number,
  currentValue: number,
  /** "EQ" stocks, "OT" bonds and others, "MF" mutual funds. */
  sectp: text,
});
export type DematHolding = Read<typeof DematHolding>;

export const DematAccount = record({
  /** The bank as a participant of the depository, and the account there. */
  dpId: text,
  dematAcctNum: needed(text),
  depository: text,
  firstHolderName: text,
  secondHolderName: text,
  thirdHolderName: text,
  holdinglist: list(DematHolding),
  /** Paper certificates that are being converted. */
  pendingDematHoldingList: list(DematHolding),
  summary: DematSummary,
});
export type DematAccount = Read<typeof DematAccount>;

export const DematHoldingStatement = record({
  data: needed(record({ summary: DematSummary, demats: needed(list(DematAccount)) })),
  /** When the depositories were last asked, and how that went: "success" or still under way. */
  latestDataPullDate: text,
  latestDataPullStatus: text,
});
export type DematHoldingStatement = Read<typeof DematHoldingStatement>;
