import { type Query, QueryCache, QueryClient, timeoutManager } from '@tanstack/react-query';
import { after, now } from '../clock';
import { currentAccountId } from '../user/account';

type Cancel = ReturnType<typeof after>;

/** How long a failed read waits before its retry. */
export const RETRY_DELAY = 5000;

// Retry delays use the app's clock, which tests can move ahead.
timeoutManager.setTimeoutProvider({
  setTimeout: (callback, delay) => after(delay, callback) as unknown as number,
  clearTimeout: cancel => (cancel as unknown as Cancel | undefined)?.(),
  setInterval: (callback, delay) => setInterval(callback, delay) as unknown as number,
  clearInterval: timer => clearInterval(timer),
});

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onSuccess: (_, query) => {
      // The library counts all failures ever. The delay before a retry must only grow with consecutive ones.
      if (query.state.errorUpdateCount) query.setState({ errorUpdateCount: 0 });
    },
  }),
  defaultOptions: {
    queries: {
      retryDelay: RETRY_DELAY,
      // Offline, the first try still goes out, and its failure is shown. Retries wait for the connection.
      networkMode: 'offlineFirst',
      // Only browsers report that their window has the focus again. The app behaves there as on a phone.
      refetchOnWindowFocus: false,
    },
  },
});

/**
 * Cache invalidation after a change: everything that the bank has sent is out of date. Data on screen is reloaded at
 * once, and reports again by `reloadReports`. The rest is reloaded when it is next used. With 'none', open screens also
 * wait until they next ask for it.
 */
export function clearQuery(refetchType: 'active' | 'none' = 'active') {
  queryClient.removeQueries({ type: 'inactive' });
  queryClient.invalidateQueries({ refetchType });
  if (refetchType === 'active') reloadReports();
}

/** Reads some replies again, by their keys. Screens keep showing the old ones until the new ones are there. */
export function reloadQueries(...keys: string[]) {
  for (const key of keys) queryClient.invalidateQueries({ queryKey: [key] });
}

/**
 * Drops some replies, by their keys, because nobody may see the old ones any more. An open screen shows its loader and
 * reads them again, so a form that depends on them loses what the customer has typed.
 */
export function dropQueries(...keys: string[]) {
  for (const key of keys) queryClient.resetQueries({ queryKey: [key] });
}

/** When data is read again after a change, in milliseconds. The bank may need minutes to show the change. */
const RELOAD_DELAYS = [2000, 10_000, 60_000, 180_000];

/** Reads data several times, if it is on screen then. Returns a function for each time that cancels it. */
function reloadLater(predicate: (query: Query) => boolean) {
  // A read that is under way continues. It may be a slow one, or the next page of a list.
  const reload = () => void queryClient.invalidateQueries({ predicate }, { cancelRefetch: false });
  return RELOAD_DELAYS.map(delay => after(delay, reload));
}

/** After a change, reads a reply again for as long as `isOutdated` says that it doesn't show the change. */
export const reloadOutdated = (key: string, isOutdated: (data: unknown) => boolean) =>
  void reloadLater(({ queryKey, state }) => queryKey[0] === key && isOutdated(state.data));

/** The services that may show a change late. */
const REPORTS = ['Reporting/AccountAnalytics', 'Transaction/rebalancing', 'OrderExecution/Goal'];

/** The cart and the nominees aren't reports: while they are being read, customers can't order or choose anything. */
const isReport = ({ queryKey: [, path] }: Query) =>
  REPORTS.some(service => String(path).startsWith(`${service}/${currentAccountId()}/`));

/** The next reads of the reports, without the last one after each change. */
let nextReloads: Cancel[] = [];

/**
 * After a change, reads all reports about the customer's account again. The first answer may still be from before the
 * change: customers wouldn't find what they have just ordered or booked, and might do it again.
 */
export function reloadReports() {
  // The reads after this change also show the changes before it. Only the last one stays: by then, the bank shows them.
  for (const cancel of nextReloads) cancel();
  nextReloads = reloadLater(isReport).slice(0, -1);
}

/** The age at which data on screen counts as old. */
const STALE_AFTER = 5 * 60_000;

/**
 * Reloads data that has been on screen for minutes, since the app may stay open for days. Replies that are read once
 * per run of the app are left out. So are failed reads without data: some of them would show their error again, on
 * another page.
 */
export const refetchStaleQueries = () =>
  queryClient.refetchQueries(
    {
      type: 'active',
      stale: true,
      predicate: ({ state }) => state.data !== undefined && state.dataUpdatedAt < now() - STALE_AFTER,
    },
    { cancelRefetch: false },
  );
