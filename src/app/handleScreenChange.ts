import type { NavigationState, PartialState } from '@react-navigation/native';
import { crashLevel, crashlyticsMessages, logBreadcrumb } from '#/core/analytics/crash';
import { ENTRY_ROUTES } from '#/core/navigation/navigateToLanding';
import { getRootState, navigationRef, removeFromStack } from '#/core/navigation/navigation';
import type { RouteName } from '#/core/navigation/routes';
import { refetchStaleQueries } from '#/core/query/queryClient';
import { lockSession, sessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { hideReadToasts } from '#/core/toasts';
import { isOpeningAccount } from '#/core/user/account';
import { openWaitingLink } from './links/handleLinks';
import { checkInitialNotification } from './push/taps';

type State = NavigationState | PartialState<NavigationState>;

const activeRouteOf = ({ routes, index = routes.length - 1 }: State) => routes[index];

/** The name of the screen in front, with that of the screen inside it: "landing - dashboard". */
export function routeText(state: State): string {
  const { name, params, state: inner } = activeRouteOf(state);
  const requestedScreen = (params as { screen?: string } | undefined)?.screen;
  const child = requestedScreen || (inner?.index ? activeRouteOf(inner).name : '');
  return child ? `${name} - ${child}` : name;
}

let lastFront: RouteName = 'splash';
let lastKey: string | undefined;

/** The screens that have been in front. */
const seen = new Set<string | undefined>();

/** Runs whenever another screen has come to the front. Returns the name of its root route. */
export function handleScreenChange(): RouteName {
  const state = getRootState();
  if (!state) return 'splash';
  logBreadcrumb(`${crashlyticsMessages.navigated_to}: ${routeText(state)}`, crashLevel.navigation);
  const front = activeRouteOf(state).name as RouteName;
  const { key } = navigationRef.getCurrentRoute() ?? {};
  if (key !== lastKey) {
    hideReadToasts();
    // A new page loads its own data. A phone sends only a few requests at a time, so refreshing older data would delay
    // it.
    if (seen.has(key) && sessionState() !== 'locked') refetchStaleQueries();
  }
  lastKey = key;
  seen.add(key);
  // A screen below the MPIN page may still navigate by itself, past the lock.
  if (sessionState() === 'locked' && front !== 'signInMpin') lockSession();
  if (front === 'landing') {
    // A journey that began before the tabs were open has ended. Neither Back nor `navigate` may return to it.
    removeFromStack(
      ...state.routes.map(({ name }) => name as RouteName).filter(name => !ENTRY_ROUTES.includes(name)),
    );
    // Whoever is back at the tabs has given up the import of a statement or the reset of their MPIN. No later sign-up or
    // sign-in may lead into either.
    useStore.setState({ isCasFlow: false, forgotMpin: false });
    // The same goes for a deposit or an insurance, but not for a guest's: they may only have mistyped their phone number.
    const { user, globalOptionData } = useStore.getState();
    if (user) useStore.setState({ preLoginFd: false });
    // An insurance still opens at the end of the sign-up, so it waits for that.
    if (user && !isOpeningAccount(user, globalOptionData)) {
      useStore.setState({ preLoginInsurance: false, preLoginInsuranceRouteObject: null });
    }
    const hasLeftSignUp = lastFront === 'auth' || lastFront === 'security_tips';
    openWaitingLink({ hasLeftSignUp });
    checkInitialNotification({ hasLeftSignUp });
  }
  // The sign-up can also be left from the bank's own page.
  if (front !== 'web_view') lastFront = front;
  return front;
}
