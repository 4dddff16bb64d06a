import { onlineManager } from '@tanstack/react-query';
import { onNetworkChange } from '#/platform/network';

/** Lets reads wait while there is no connection, and go out again once there is. */
export const followNetwork = () =>
  onlineManager.setEventListener(setOnline => {
    const changes = onNetworkChange(({ isConnected }) => setOnline(isConnected !== false));
    return () => changes.remove();
  });
