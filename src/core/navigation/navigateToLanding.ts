import { useStore } from '../store';
import { getRootState } from './navigation';

export const ENTRY_ROUTES = ['splash', 'app_journey', 'signInMpin'];

/**
 * Whether Back leads from here to the home tab. It does from the first screen of a journey that began at sign-in or at
 * start-up. Going back also discards a deep link that was still waiting.
 */
export function navigateToLanding(): boolean {
  useStore.getState().setDeepLinkStatus(null);
  const routes = getRootState()?.routes ?? [];
  const beneath = routes.at(-2)?.name ?? '';
  const isFirstScreen = routes.at(-1)?.state?.index === 0;
  // A journey that was started on a tab leads back to that tab.
  if (!isFirstScreen || beneath === 'landing') return false;
  return routes.length <= 2 || ENTRY_ROUTES.includes(beneath);
}
