import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

const subscribe = (listener: () => void) => onlineManager.subscribe(listener);

/** Whether the phone has a connection at all. */
export const useIsOnline = () => useSyncExternalStore(subscribe, () => onlineManager.isOnline());
