import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { onAppState } from './appState';

/**
 * Android reports "unknown" and "not connected" if it has no name for the type of connection, or if its check fails, as
 * it does on some phones with Android 11 until the app is closed. Then only a call can tell.
 */
const isLinked = ({ type, isConnected }: NetworkState) => type === NetworkStateType.UNKNOWN || isConnected;

/** When the customer has last come back to the app, by the monotonic clock. */
let returnedAt = Number.NEGATIVE_INFINITY;
onAppState(state => {
  if (state === 'active') returnedAt = performance.now();
});

/** In milliseconds. */
const RECONNECT_TIME = 1000;

/**
 * Whether the phone is connected: true, false, or undefined when it doesn't know. Android 15 cuts off apps in the
 * background, and may still do so for a moment after the customer's return. So at first, a "no" only counts if it
 * persists.
 */
export async function isConnected(): Promise<boolean | undefined> {
  const connected = isLinked(await getNetworkStateAsync());
  if (connected || performance.now() > returnedAt + RECONNECT_TIME) return connected;
  await new Promise(later => setTimeout(later, 100));
  return isConnected();
}

/** Calls back at each change. On Android, that includes the signal strength, which changes every few seconds. */
export const onNetworkChange = (listener: (state: { isConnected?: boolean }) => void) =>
  addNetworkStateListener(state => listener({ isConnected: isLinked(state) }));
