import { getNetworkStateAsync } from 'expo-network';

/** Whether the phone is connected: true, false, or undefined when it doesn't know. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected;

export { addNetworkStateListener as onNetworkChange } from 'expo-network';
