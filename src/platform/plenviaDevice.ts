import { Platform } from 'react-native';

/**
 * In the browser the page imitates a phone. Each service adds its own switches to `window.plenviaDevice`, such as
 * `network(false)` or `appState('background')`, for people and tests to use. A production build has none.
 */
export function addDeviceSwitches(switches: Record<string, unknown>) {
  if (Platform.OS !== 'web' || process.env.EXPO_PUBLIC_ENV === 'production') return;
  const page = globalThis as { plenviaDevice?: Record<string, unknown> };
  page.plenviaDevice = Object.assign(page.plenviaDevice ?? {}, switches);
}
