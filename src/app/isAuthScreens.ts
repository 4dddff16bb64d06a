import { getRootState } from '#/core/navigation';
import type { RouteName } from '#/core/routes';
import { owesMpin, sessionState } from '#/core/session/state';

const WAY_IN: RouteName[] = ['splash', 'signInMpin', 'auth', 'app_journey'];

/**
 * Whether the customer is still signing in or up. Deep links and taps on notifications wait until then: they must
 * neither interrupt that nor lead past the MPIN.
 */
export function isAuthScreens(): boolean {
  const front = getRootState()?.routes.at(-1)?.name as RouteName | undefined;
  return sessionState() === 'locked' || owesMpin() || !front || WAY_IN.includes(front);
}
