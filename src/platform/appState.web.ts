import type { AppStateStatus } from 'react-native';
import { addDeviceSwitches } from './plenviaDevice';

const listeners = new Set<(state: AppStateStatus) => void>();
const notify = (state: AppStateStatus) => {
  for (const listener of [...listeners]) listener(state);
};

addDeviceSwitches({ appState: notify });
globalThis.document?.addEventListener('visibilitychange', () =>
  notify(document.visibilityState === 'visible' ? 'active' : 'background'),
);

export function onAppState(listener: (state: AppStateStatus) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
