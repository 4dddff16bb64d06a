import { identifier, list, number, type Read, record, table, text } from '#/core/records';

/** A SIP, an STP or an SWP as the bank lists it. */
export const SystematicPlan = record({
  id: identifier,
  systematicMethodId: identifier,
  /** 1 SIP, 2 STP, 3 SWP. */
  type: number,
  typeLabel: text,
  /** One of FUND_STATUS_TYPE. */
  status: number,
  statusLabel: text,
  /** Of one instalment, in rupees. */
  amount: number,
  frequency: number,
  /** Of the month. */
  frequencyDay: number,
  /** Instalments in all, and those done. */
  transactionCount: number,
  currentInstallmentNo: number,
  createdDate: text,
  firstExecutionDate: text,
  previousExecutionDate: text,
  nextExecutionDate: text,
  endDate: text,
  instrumentId: number,
  instrumentName: text,
  instrumentFullName: text,
  /** "Equity: Large Cap" */
  instrumentCategoryName: text,
  instrumentRecommendationType: number,
  /** Z growth, Y reinvestment, N payout, B bonus. */
  mutualFundDetailsReinvestFlag: text,
  assetName: text,
  /** The registrar; the reasons for stopping depend on it. */
  rtaType: number,
  /** Where an STP transfers to. */
  toInstrumentFullName: text,
  serviceProviderId: number,
  serviceProviderAccountId: number,
  /** Absent until the first instalment opens a folio. */
  serviceProviderAccountNumber: text,
  goalId: number,
  goalName: text,
  cancellationReasonDetail: text,
});
export type SystematicPlan = Read<typeof SystematicPlan>;

/** One plan on one day, with this month's order for it. */
export const SystematicDayEntry = record({
  sipDetails: record({
    instrumentFullName: text,
    /** Rupees. */
    amount: number,
    /** The folio; absent when the first instalment opens a new one. */
    serviceProviderAccountNumber: text,
    /** 3 is paused. */
    status: number,
    goalId: number,
    /** Where an STP transfers to. */
    toInstrumentFullName: text,
    /** 1 SIP, 2 STP, 3 SWP. */
    type: number,
    firstExecutionDate: text,
  }),
  orderDetails: record({ orderItemStatus: number }),
});
export type SystematicDayEntry = Read<typeof SystematicDayEntry>;

/** Plans by the day of the month on which they fall due. */
export const DayDetails = table(list(SystematicDayEntry));
export type DayDetails = Read<typeof DayDetails>;

/** All plans of one kind. */
export const SystematicDateSummary = record({
  /** Absent when there are none. */
  activeCount: number,
  pauseCount: number,
  /** What the running ones come to each month, in rupees. */
  activeTotalAmount: number,
  activeDate: list(number),
  pauseDate: list(number),
  activeDateDetails: list(DayDetails),
  pauseDateDetails: list(DayDetails),
});
export type SystematicDateSummary = Read<typeof SystematicDateSummary>;

/** A plan as the sheet of its day lists it. */
export interface CalendarFundRow {
  fundName: string;
  amount: number;
  /** Absent for a folio that is still to be opened. */
  folioNumber?: string;
  /** One of SELECTED_DATE_LIST_SIP_STATUS. */
  labelStatusType: number;
  sipType: number;
  toInstrumentFundName?: string;
}

export interface CalendarTotals {
  paidSipAmount: number;
  paidSipCount: number;
  upcomingSipAmount: number;
  upcomingSipCount: number;
}
