import { QueryCache, QueryClient, timeoutManager } from '@tanstack/react-query';
import { after, now } from './clock';

type Stop = ReturnType<typeof after>;

/** How long a failed read waits before its retry. */
export const RETRY_DELAY = 5000;

// Retries wait by the app's clock, which tests can move ahead.
timeoutManager.setTimeoutProvider({
  setTimeout: (ring, delay) => after(delay, ring) as unknown as number,
  clearTimeout: stop => (stop as unknown as Stop | undefined)?.(),
  setInterval: (ring, delay) => setInterval(ring, delay) as unknown as number,
  clearInterval: timer => clearInterval(timer),
});

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onSuccess: (_, query) => {
      // The library counts all failures that there have ever been. The pause before a retry grows with those in a row.
      if (query.state.errorUpdateCount) query.setState({ errorUpdateCount: 0 });
    },
  }),
  defaultOptions: {
    queries: {
      retryDelay: RETRY_DELAY,
      // Offline, the first try still goes out, and its failure is shown. Retries wait for the connection.
      networkMode: 'offlineFirst',
      // Only browsers tell that their window is back. The app does the same there as on a phone.
      refetchOnWindowFocus: false,
    },
  },
});

/**
 * Cache invalidation: all that the bank has sent is out of date. What shows now is read again at once, the rest when it
 * is next used. With 'none', open screens too wait until they next ask.
 */
export function clearQuery(refetchType: 'active' | 'none' = 'active') {
  queryClient.removeQueries({ type: 'inactive' });
  queryClient.invalidateQueries({ refetchType });
}

/** How old a reply may be that a screen still shows. */
const OLD = 5 * 60_000;

/**
 * Reads again what open screens have shown for minutes: the app may stay open for days. What is read once for each run of
 * the app is left out, and so is what has failed and shows nothing: some of it would complain again on another page.
 */
export const refetchStaleQueries = () =>
  queryClient.refetchQueries(
    {
      type: 'active',
      stale: true,
      predicate: ({ state }) => state.data !== undefined && state.dataUpdatedAt < now() - OLD,
    },
    { cancelRefetch: false },
  );
