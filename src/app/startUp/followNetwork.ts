import { onlineManager } from '@tanstack/react-query';
import { mayRetry } from '#/core/query';
import { queryClient } from '#/core/queryClient';
import { isConnected, onNetworkChange } from '#/platform/network';

/** Pauses reads while the phone is offline. When the connection is back, failed reads are retried at once. */
export function followNetwork() {
  onlineManager.setEventListener(setOnline => {
    // The events report changes only, so the state at the start is read here.
    isConnected().then(connected => setOnline(connected !== false));
    const changes = onNetworkChange(state => setOnline(state.isConnected !== false));
    return () => changes.remove();
  });
  onlineManager.subscribe(isOnline => {
    if (!isOnline) return;
    queryClient.resetQueries({
      type: 'active',
      predicate: ({ state }) =>
        state.data === undefined && state.fetchFailureCount > 0 && mayRetry(state.error),
    });
  });
}
