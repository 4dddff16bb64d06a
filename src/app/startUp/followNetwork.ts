import { onlineManager } from '@tanstack/react-query';
import { queryClient } from '#/core/queryClient';
import { isConnected, onNetworkChange } from '#/platform/network';

/** Lets reads wait while there is no connection. Once there is, what couldn't be had is asked for at once. */
export function followNetwork() {
  onlineManager.setEventListener(setOnline => {
    // Changes alone don't tell of a phone that was offline from the start.
    isConnected().then(connected => setOnline(connected !== false));
    const changes = onNetworkChange(state => setOnline(state.isConnected !== false));
    return () => changes.remove();
  });
  onlineManager.subscribe(isOnline => {
    if (!isOnline) return;
    queryClient.resetQueries({
      type: 'active',
      predicate: ({ state }) => state.data === undefined && state.fetchFailureCount > 0,
    });
  });
}
