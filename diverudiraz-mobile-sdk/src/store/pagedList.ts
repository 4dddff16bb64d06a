import { type ApiStatus, InitialApiStatus } from '../settings/constants';

/** A paginated list. The rows of a list of transactions are sections, one per day. */
export interface PagedList<Row> {
  rows: Row[];
  /** The last page that has loaded; -1: none yet. */
  pageNumber: number;
  hasNext: boolean;
  status: ApiStatus;
  /** The latest request. Late replies to earlier ones are dropped, to avoid races. */
  requestId?: string;
}

/**
 * A list before its first page. If it replaces an old list, late replies to that one's requests are dropped:
 *
 *   builder
 *     .addCase(getHoldings.pending, ({ holdings }, { meta }) => pagePending(holdings, meta.requestId))
 *     .addCase(getHoldings.fulfilled, ({ holdings }, { meta, payload }) => {
 *       if (!isLatestRequest(holdings, meta.requestId)) return;
 *       const page = ok(payload) && HoldingsPage(payload.payload);
 *       if (page) pageFulfilled(holdings, [...holdings.rows, ...page.holdings], page.hasNext);
 *       else pageRejected(holdings);
 *     })
 */
export const emptyList = <Row>(): PagedList<Row> => ({
  rows: [],
  pageNumber: -1,
  hasNext: true,
  status: InitialApiStatus,
});

/** The list if there is no account to load it for: empty, and not loading. */
export const loadedEmptyList = <Row>(): PagedList<Row> => ({ ...emptyList(), pageNumber: 0, hasNext: false });

export const isLatestRequest = ({ requestId }: PagedList<unknown>, id: string) => requestId === id;

export function pagePending(list: PagedList<unknown>, requestId: string) {
  list.requestId = requestId;
  list.status = { ...list.status, loading: true };
}

/** `rows`: all rows, including those of earlier pages. */
export function pageFulfilled<Row>(list: PagedList<Row>, rows: Row[], hasNext = false) {
  list.rows = rows;
  list.pageNumber += 1;
  list.hasNext = hasNext;
  list.status = { ...InitialApiStatus, success: true };
}

/** The rows stay, and the same page can be requested again. */
export function pageRejected(list: PagedList<unknown>) {
  list.status = { ...InitialApiStatus, error: true };
}

/** The visit that made the request is over. */
export function pageAborted(list: PagedList<unknown>) {
  list.status = InitialApiStatus;
}
