import { checkUserOnboarded, hasAccount } from '#/core/account';
import { cacheService, localAuthKeys } from '#/core/cache';
import { navigate } from '#/core/navigation';
import { lockSession } from '#/core/session/state';
import { useStore } from '#/core/store';
import { type DeepLinkStatus, FilterSchemeByInsIdData } from '#/core/types';
import { onLink, readInitialLink } from '#/platform/links';
import { isAuthScreens } from '../isAuthScreens';
import { forgetLink, navigateBasedOnPage } from './navigateBasedOnPage';
import { createDeepLinkData, readLink } from './readLink';

/** These wait in the store; links with a search for funds wait in the cache, over a restart too. */
const SUPPORTED_PAGES = [
  'mutualFund',
  'deposits/0',
  'deposits/1',
  'nfo',
  'setup_investment_profile',
  'set_goals',
  'model_portfolio',
];

async function hold(link: DeepLinkStatus) {
  if (SUPPORTED_PAGES.includes(link.page)) {
    useStore.getState().setDeepLinkStatus(link);
  } else if (link.page.includes('?')) {
    const fund: FilterSchemeByInsIdData = { filterSchemeData: link.page, isLoginRequired: link.isLogin };
    await cacheService.set(localAuthKeys.filterSchemeByInsIdData, fund);
  }
}

/** Opens a link, or keeps it until whoever holds the phone may see its page. */
export async function handleLinks(url: string) {
  const link = readLink(url);
  if (!link) return;
  useStore.getState().setUtmParams(link.utmParams);
  if (link.referralCode !== undefined) {
    await cacheService.set(localAuthKeys.onboardingLinkRefCode, link.referralCode);
  }
  const hasToWait = isAuthScreens();
  if (!hasToWait && useStore.getState().user) return navigateBasedOnPage(link.page);

  const status = createDeepLinkData(link.page);
  await hold(status);
  if (hasToWait) return;
  if (link.page === 'mPin') return lockSession();
  if (status.isLogin || link.page === 'login') return navigate('auth', { screen: 'signUp' });
  await navigateBasedOnPage(link.page);
}

/** The link that started the app. The start decides what becomes of it. */
export async function takeInitialLink() {
  const url = await readInitialLink().catch(() => null);
  if (url) await handleLinks(url);
}

/** Hears of links while the app runs. A fund or an offer opens by its web address only. */
export const listenToLinks = () =>
  onLink(url => {
    if (url.startsWith('https:') || !/mutualFund|nfo/.test(url)) handleLinks(url);
  });

/**
 * Opens what waited, once the customer has come as far as the tabs. Who has left the sign-up without an account gives up
 * the link that led there: or it would lead there again, at once, at each start or after each MPIN.
 */
export async function openWaitingLink({ hasLeftSignUp = false } = {}) {
  const { deepLinkStatus: link, user } = useStore.getState();
  if (link) {
    if (user || !link.isLogin) return navigateBasedOnPage(link.page);
    return hasLeftSignUp ? forgetLink() : navigate('auth', { screen: 'signUp' });
  }
  const fund = await cacheService.get(localAuthKeys.filterSchemeByInsIdData, FilterSchemeByInsIdData);
  if (!fund?.filterSchemeData) return;
  if (!fund.isLoginRequired || checkUserOnboarded(user)) await navigateBasedOnPage(fund.filterSchemeData);
  else if (hasLeftSignUp && !hasAccount(user)) await forgetLink();
}
