import { getRootState } from './navigation';
import { useStore } from './store';

export const ENTRANCES = ['splash', 'app_journey', 'signInMpin'];

/**
 * Whether Back from here leads to the home tab: the journey stands at its first screen, and what lies beneath
 * it is the way in. Going back also gives up a link that was still waiting.
 */
export function navigateToLanding(): boolean {
  useStore.getState().setDeepLinkStatus(null);
  const routes = getRootState()?.routes ?? [];
  const beneath = routes.at(-2)?.name ?? '';
  const isFirstScreen = routes.at(-1)?.state?.index === 0;
  // Whoever began at one of the tabs goes back to that one.
  if (!isFirstScreen || beneath === 'landing') return false;
  return routes.length <= 2 || ENTRANCES.includes(beneath);
}
