import { QueryClient, timeoutManager } from '@tanstack/react-query';
import { after } from './clock';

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
  defaultOptions: {
    queries: {
      retryDelay: RETRY_DELAY,
      // Offline, the first try still goes out, and its failure is shown. Retries wait for the connection.
      networkMode: 'offlineFirst',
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
