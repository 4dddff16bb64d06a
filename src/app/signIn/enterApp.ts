import { dashboardData } from '#/bank/portfolio/queries';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation/navigation';
import type { Destination } from '#/core/navigation/routes';
import { string } from '#/core/schema';
import { isUserVerified, sessionState, setSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { type AppUser, FilterSchemeByInsIdData } from '#/core/types';
import { accountIdNotFound, checkUserOnboarded, getAccountID } from '#/core/user/account';
import { saveRiskProfileOf } from '#/core/user/userData';
import { checkIsAnniversaryGreetView } from '#/features/anniversary/greetingDays';
import { consumePendingPurchase } from '#/features/insurance/pendingPurchase';
import { statementImportDestination } from '#/features/statementImport/importStatement';
import { deviceInfo } from '#/platform/deviceInfo';
import { navigateBasedOnPage } from '../links/navigateBasedOnPage';
import { screenAfterSignIn } from './rules';
import { showUnseenOrder } from './showUnseenOrder';

/** Marks the customer as signed in, then opens the next screen. Does nothing if their session has ended meanwhile. */
async function finishSignIn(open: () => void | Promise<void>) {
  if (!useStore.getState().user) return;
  if (!isUserVerified()) throw new Error(errors.LoginSessionExpired);
  const wasLocked = sessionState() === 'locked';
  setSessionState('signedIn');
  // The page of a link may load slowly. The message mustn't open before it: Back would lead to the MPIN page.
  await open();
  // After a lock, `tellCustomer` still has the outcome, or gets it once the bank has answered.
  if (!wasLocked) after(GLOBAL_TIMEOUT, showUnseenOrder);
}

const finishSignInAt = (...destination: Destination) => finishSignIn(() => navigate(...destination));

/** The value of the customer's holdings. Undefined when they have no account, or when it can't be read. */
async function readMarketValue(user: AppUser) {
  const accountId = getAccountID(user);
  if (accountId === accountIdNotFound) return undefined;
  saveRiskProfileOf(user);
  const marketValue = await dashboardData(user.id, accountId).catch(() => undefined);
  if (marketValue !== undefined) useStore.getState().setMarketValue(marketValue > 0);
  return marketValue;
}

/** Opens the first screen after the sign-in. */
export async function enterApp(user: AppUser, showAnniversary: () => Promise<unknown>) {
  const store = useStore.getState();
  const fund = await cacheService.get(localAuthKeys.filterSchemeByInsIdData, FilterSchemeByInsIdData);
  const screen = screenAfterSignIn({ ...store, user, fund, isOnboarded: checkUserOnboarded(user) });
  switch (screen) {
    case 'preLoginChoice':
      return finishSignInAt('dashboard_pre_login', { screen: 'PreLoginData' });
    case 'deposits':
      store.setPreLoginFd(false);
      return finishSignInAt('fd_journey');
    case 'insurance':
      return finishSignInAt(...consumePendingPurchase());
  }

  const marketValue = await readMarketValue(user);
  switch (screen) {
    case 'signUp':
      return finishSignInAt('auth', { screen: 'signUp' });
    case 'statementImport':
      return finishSignInAt(...statementImportDestination(user, { fromMpin: true }));
    case 'landing':
      if (await checkIsAnniversaryGreetView()) {
        await cacheService.set(localAuthKeys.isAppAnniversaryGreeted, true);
        await showAnniversary();
      }
      return openTabs(marketValue);
    default:
      return finishSignIn(() => navigateBasedOnPage(screen.page));
  }
}

/** After each update of the app, the security tips come first. */
async function openTabs(marketValue?: number) {
  const acceptedIn = await cacheService.get(localAuthKeys.appVersion, string);
  if (acceptedIn !== deviceInfo.version)
    return finishSignInAt('security_tips', { isFromMpin: true, marketValue });
  return finishSignInAt('landing', { screen: marketValue ? 'dashboard' : 'home' });
}
