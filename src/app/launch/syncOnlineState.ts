import { onlineManager } from '@tanstack/react-query';
import { mayRetry } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import { onAppState } from '#/platform/appState';
import { isConnected, onNetworkChange } from '#/platform/network';

/** Pauses reads while the phone is offline. When the connection is back, failed reads are retried at once. */
export function syncOnlineState() {
  onlineManager.setEventListener(setOnline => {
    // Android 15 cuts off the network of apps in the background. If that counted as offline, each return would reload
    // the whole page.
    let isInBackground = false;
    const update = async () => {
      const connected = await isConnected();
      isInBackground = false;
      setOnline(connected !== false);
    };
    // The events report changes only, so the state at the start is read here.
    update();
    const networkSubscription = onNetworkChange(
      state => isInBackground || setOnline(state.isConnected !== false),
    );
    const unsubscribeAppState = onAppState(state => {
      if (state === 'background') isInBackground = true;
      if (state === 'active') update();
    });
    return () => {
      networkSubscription.remove();
      unsubscribeAppState();
    };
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
