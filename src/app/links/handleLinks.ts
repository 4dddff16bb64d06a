import { cacheService, localAuthKeys } from '#/core/cache';
import { getCurrentRoute, navigate } from '#/core/navigation';
import { lockSession, sessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import type { DeepLinkStatus, FilterSchemeByInsIdData } from '#/core/types';
import { checkUserOnboarded } from '#/features/onboarding/stages';
import { onLink, readInitialLink } from '#/platform/links';
import { navigateBasedOnPage } from './navigateBasedOnPage';
import { createDeepLinkData, readLink } from './readLink';

/** These wait in the store; links to single funds wait in the cache, over a restart too. */
const SUPPORTED_PAGES = [
  'mutualFund',
  'deposits/0',
  'deposits/1',
  'nfo',
  'setup_investment_profile',
  'set_goals',
  'model_portfolio',
];

/** What is begun here must not be cut short, nor may a link lead past the MPIN. */
const ON_THE_WAY_IN = ['splash', 'signInMpin', 'signUp', 'verifyOTP', 'app_journey'];

export const isAuthScreens = () =>
  sessionState() === 'locked' || ON_THE_WAY_IN.includes(getCurrentRoute() ?? 'splash');

async function hold(link: DeepLinkStatus) {
  if (SUPPORTED_PAGES.includes(link.page)) {
    useStore.getState().setDeepLinkStatus(link);
  } else if (/^(mutualFund|nfo)/.test(link.page)) {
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
  if (sessionState() === 'signedIn') return navigateBasedOnPage(link.page);

  const status = createDeepLinkData(link.page);
  await hold(status);
  if (isAuthScreens()) return;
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

/** Opens what waited, once the customer has come as far as the tabs. */
export async function openWaitingLink() {
  const { deepLinkStatus: link, user } = useStore.getState();
  const isIn = sessionState() === 'signedIn';
  if (link) return isIn || !link.isLogin ? navigateBasedOnPage(link.page) : navigate('auth', { screen: 'signUp' });
  const fund = await cacheService.get<FilterSchemeByInsIdData>(localAuthKeys.filterSchemeByInsIdData);
  const mayOpen = fund?.isLoginRequired ? isIn && checkUserOnboarded(user) : true;
  if (fund?.filterSchemeData && mayOpen) await navigateBasedOnPage(fund.filterSchemeData);
}
