import { Platform } from 'react-native';

/**
 * In the browser a page plays the phone: each service adds its own switch (`network(false)`,
 * `appState('background')`), and people and tests press them through `window.plenviaDevice`.
 * A production build has none.
 */
export function addDeviceSwitches(switches: Record<string, unknown>) {
  if (Platform.OS !== 'web' || process.env.EXPO_PUBLIC_ENV === 'production') return;
  const page = globalThis as { plenviaDevice?: Record<string, unknown> };
  page.plenviaDevice = Object.assign(page.plenviaDevice ?? {}, switches);
}
