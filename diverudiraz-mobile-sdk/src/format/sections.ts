/** What the lists need to know of a transaction; the rest passes through. */
export interface Transaction {
  txnId?: string;
  linkRefNo?: string;
  valueDate?: string;
  txnDateTime?: string;
}

/** The transactions of one day. */
export interface TransactionSection<Row extends Transaction = BankTransaction> {
  /** "5 March 2024", or "-" for those without a date. */
  title: string;
  data: Row[];
}

export interface BankTransaction extends Transaction {
  narration?: string;
  amount?: number;
  /** DEBIT or CREDIT. */
  type?: string;
}
