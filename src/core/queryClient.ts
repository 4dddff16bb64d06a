import { QueryClient, timeoutManager } from '@tanstack/react-query';
import { after } from './clock';

type Stop = ReturnType<typeof after>;

/** How long a failed read rests before it is tried again. */
export const RETRY_DELAY = 5000;

// It waits by the app's clock, which tests can let run ahead.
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
      // Offline, the first try goes out and says so; the others wait for the connection.
      networkMode: 'offlineFirst',
    },
  },
});

/**
 * Nothing that the bank has sent counts any more: it is read anew where it shows now, and else when it is next used.
 * With 'none' open screens too wait until they next ask.
 */
export function clearQuery(refetchType: 'active' | 'none' = 'active') {
  queryClient.removeQueries({ type: 'inactive' });
  queryClient.invalidateQueries({ refetchType });
}
