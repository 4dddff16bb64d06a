import { isoStringOf, momentDate } from '#/core/dates/dates';
import { newRows } from '#/core/newRows';
import { dateOf, formatTransactionDate, type Time } from './dates';

/** What the lists need to know about a transaction. Other fields pass through. */
export interface Transaction {
  txnId?: string;
  linkRefNo?: string;
  valueDate?: string;
  txnDateTime?: string;
}

export interface BankTransaction extends Transaction {
  narration?: string;
  amount?: number;
  /** DEBIT or CREDIT. */
  type?: string;
}

/** The transactions of one day. */
export interface TransactionSection<Row extends Transaction = BankTransaction> {
  /** "5 March 2024", or "-" for those without a date. */
  title: string;
  data: Row[];
}

/** Groups items by their titles, in the order in which the titles first appear. */
function grouped<Item>(into: Map<string, Item[]>, items: Item[], titleOf: (item: Item) => string) {
  for (const item of items) {
    const title = titleOf(item);
    into.set(title, [...(into.get(title) ?? []), item]);
  }
  return [...into].map(([title, data]) => ({ title, data }));
}

/** Pagination: adds a page. Transactions of a day that is already there join its section. */
export function formatTransactionSet<Row extends Transaction>(
  sections: TransactionSection<Row>[],
  transactions: Row[],
): TransactionSection<Row>[] {
  const known = sections.flatMap(({ data }) => data);
  return grouped(
    new Map(sections.map(({ title, data }) => [title, data])),
    newRows(transactions, known, ['txnId']),
    row => formatTransactionDate(row.valueDate || row.txnDateTime),
  );
}

/**
 * Groups items by the day of one of their fields. A section's title is the time at which its day began. Items without a
 * time belong to today.
 */
export const getDateWiseSectionedData = <Field extends string, Item extends { [Name in Field]?: Time }>(
  field: Field,
  items: Item[],
) =>
  grouped(new Map<string, Item[]>(), items, item =>
    isoStringOf(momentDate(dateOf(item[field]) ?? momentDate()).startOf('day')),
  );

/** Moves the items whose field has this value to the end. Case doesn't matter. */
export function shiftAtEnd<Field extends string, Item extends { [Name in Field]?: string }>(
  list: Item[],
  field: Field,
  value: string,
): Item[] {
  const isLast = (item: Item) => item[field]?.toLowerCase() === value.toLowerCase();
  return [...list.filter(item => !isLast(item)), ...list.filter(isLast)];
}
