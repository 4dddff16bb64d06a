import { AppState, type AppStateStatus } from 'react-native';

/** Calls back with "active", "background" or another state whenever the app's state changes. */
export function onAppState(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
