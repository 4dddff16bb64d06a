import { array, dictionary, type Infer, identifier, number, object, string } from '#/core/schema';

/** A SIP, an STP or an SWP as the bank lists it. */
export const SystematicPlan = object({
  id: identifier,
  systematicMethodId: identifier,
  /** 1 SIP, 2 STP, 3 SWP. */
  type: number,
  typeLabel: string,
  /** One of FUND_STATUS_TYPE. */
  status: number,
  statusLabel: string,
  /** Of one instalment, in rupees. */
  amount: number,
  frequency: number,
  /** Of the month. */
  frequencyDay: number,
  /** The total number of instalments, and the number of those already made. */
  transactionCount: number,
  currentInstallmentNo: number,
  createdDate: string,
  firstExecutionDate: string,
  previousExecutionDate: string,
  nextExecutionDate: string,
  endDate: string,
  instrumentId: number,
  instrumentName: string,
  instrumentFullName: string,
  /** "Equity: Large Cap" */
  instrumentCategoryName: string,
  instrumentRecommendationType: number,
  /** Z growth, Y reinvestment, N payout, B bonus. */
  mutualFundDetailsReinvestFlag: string,
  assetName: string,
  /** The registrar; the reasons for stopping depend on it. */
  rtaType: number,
  /** Where an STP transfers to. */
  toInstrumentFullName: string,
  serviceProviderId: number,
  serviceProviderAccountId: number,
  /** Absent until the first instalment opens a folio. */
  serviceProviderAccountNumber: string,
  goalId: number,
  goalName: string,
  cancellationReasonDetail: string,
});
export type SystematicPlan = Infer<typeof SystematicPlan>;

/** One plan on one day, with this month's order for it. */
export const SystematicDayEntry = object({
  sipDetails: object({
    instrumentFullName: string,
    /** Rupees. */
    amount: number,
    /** The folio; absent when the first instalment opens a new one. */
    serviceProviderAccountNumber: string,
    /** 3 is paused. */
    status: number,
    goalId: number,
    /** Where an STP transfers to. */
    toInstrumentFullName: string,
    /** 1 SIP, 2 STP, 3 SWP. */
    type: number,
    firstExecutionDate: string,
  }),
  orderDetails: object({ orderItemStatus: number }),
});
export type SystematicDayEntry = Infer<typeof SystematicDayEntry>;

/** Plans by the day of the month on which they fall due. */
export const DayDetails = dictionary(array(SystematicDayEntry));
export type DayDetails = Infer<typeof DayDetails>;

/** All plans of one kind. */
export const SystematicDateSummary = object({
  /** Absent when there are none. */
  activeCount: number,
  pauseCount: number,
  /** The monthly total of the active plans, in rupees. */
  activeTotalAmount: number,
  activeDate: array(number),
  pauseDate: array(number),
  activeDateDetails: array(DayDetails),
  pauseDateDetails: array(DayDetails),
});
export type SystematicDateSummary = Infer<typeof SystematicDateSummary>;

/** A plan as it appears in the sheet for its day. */
export interface CalendarFundRow {
  fundName: string;
  amount: number;
  /** Absent for a folio that is still to be opened. */
  folioNumber?: string;
  /** One of SELECTED_DATE_LIST_SIP_STATUS. */
  labelStatusType: number;
  sipType?: number;
  toInstrumentFundName?: string;
}

export interface CalendarTotals {
  paidSipAmount: number;
  paidSipCount: number;
  failedSipAmount: number;
  failedSipCount: number;
  upcomingSipAmount: number;
  upcomingSipCount: number;
}
