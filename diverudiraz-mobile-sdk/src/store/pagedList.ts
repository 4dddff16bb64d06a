import { formatTransactionSet, type Transaction, type TransactionSection } from '../format/sections';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

/** A paginated list. The rows of a list of transactions are sections, one per day. */
export interface PagedList<Row> {
  rows: Row[];
  /** The last page that has loaded; -1: none yet. */
  pageNumber: number;
  hasNext: boolean;
  status: ApiStatus;
}

/** A list before its first page. If it replaces an old list, late replies to that one's requests are dropped. */
export const emptyList = <Row>(): PagedList<Row> => ({
  rows: [],
  pageNumber: -1,
  hasNext: true,
  status: InitialApiStatus,
});

/** The list if there is no account to load it for: empty, and not loading. */
export const loadedEmptyList = <Row>(): PagedList<Row> => ({ ...emptyList(), pageNumber: 0, hasNext: false });

/** Adds a page that has loaded. `rows`: all rows, including those of earlier pages. */
export function addPage<Row>(list: PagedList<Row>, rows: Row[], hasNext = false) {
  list.rows = rows;
  list.pageNumber += 1;
  list.hasNext = hasNext;
}

/** Adds a page of transactions, by day. */
export const addTransactions = <Row extends Transaction>(
  list: PagedList<TransactionSection<Row>>,
  { transactions, hasNext }: { transactions: Row[]; hasNext?: boolean },
) => addPage(list, formatTransactionSet(list.rows, transactions), hasNext);
