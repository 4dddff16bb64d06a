import { addDeviceSwitches } from './plenviaDevice';

type Listener = (state: { isConnected: boolean }) => void;

const listeners = new Set<Listener>();
let switchedOff = false;

const connected = () => navigator.onLine && !switchedOff;
const notify = () => {
  for (const listener of listeners) listener({ isConnected: connected() });
};

addDeviceSwitches({
  network(on: boolean) {
    switchedOff = !on;
    notify();
  },
});
globalThis.addEventListener?.('online', notify);
globalThis.addEventListener?.('offline', notify);

export const isConnected = async () => connected();

export function onNetworkChange(listener: Listener) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}
