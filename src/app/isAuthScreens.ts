import { getRootState } from '#/core/navigation';
import type { RouteName } from '#/core/routes';
import { owesMpin, sessionState } from '#/core/session/state';

const WAY_IN: RouteName[] = ['splash', 'signInMpin', 'auth', 'app_journey'];

/**
 * Whether the customer is still on the way in. Links and taps on notifications wait until that is over: they must
 * not cut short what is begun there, nor lead past the MPIN.
 */
export function isAuthScreens(): boolean {
  const front = getRootState()?.routes.at(-1)?.name as RouteName | undefined;
  return sessionState() === 'locked' || owesMpin() || !front || WAY_IN.includes(front);
}
