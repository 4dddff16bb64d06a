/** One plan on one day, with this month's order for it. */
export interface SystematicDayEntry {
  sipDetails?: {
    instrumentFullName?: string;
    /** Rupees. */
    amount?: number;
    /** The folio; absent when the first instalment opens a new one. */
    serviceProviderAccountNumber?: string;
    /** 3 is paused. */
    status?: number;
    goalId?: number;
    /** Where an STP transfers to. */
    toInstrumentFullName?: string;
    /** 1 SIP, 2 STP, 3 SWP. */
    type?: number;
    firstExecutionDate?: string;
  };
  orderDetails?: { orderItemStatus?: number };
}

/** Plans by the day of the month on which they fall due. */
export type DayDetails = Record<number, SystematicDayEntry[]>;

/** All plans of one kind. */
export interface SystematicDateSummary {
  activeCount?: number;
  pauseCount?: number;
  activeDate?: number[];
  pauseDate?: number[];
  activeDateDetails?: DayDetails[];
  pauseDateDetails?: DayDetails[];
}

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
