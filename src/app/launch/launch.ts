import { getAnalyticsData, trackPageLoadEvent } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { logErrorToCrashlytics } from '#/core/analytics/crash';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after, now } from '#/core/clock';
import { applyUserlangOnAppStart } from '#/core/i18n/language';
import { navigate, reset } from '#/core/navigation/navigation';
import { RemoveUserData } from '#/core/session/removal';
import { sessionState } from '#/core/session/state';
import { deleteTokens } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { FilterSchemeByInsIdData } from '#/core/types';
import { startAllowedScan } from '#/features/onboarding/permissions/appScan';
import { handleInitialLink } from '../links/handleLinks';
import { navigateBasedOnPage } from '../links/navigateBasedOnPage';
import { updateApp } from './appUpdate';
import { askCustomer, setInitialRoute, useLaunch } from './launchState';
import { prefetchDevice, registerDevice } from './registerDevice';
import { loadRemoteConfig } from './remoteConfig';
import { restoreFlags } from './restoreFlags';
import { isUpgradeInProgress, screenAfterLaunch } from './rules';

/** After this time, the launch screen shows that the app is still starting. */
const SPLASH_DELAY = 1000;

/** True for a phone that the bank didn't know before. Its owner sees the introduction, once. */
let isNewDevice = false;

/**
 * Starts the app: everything between the tap on its icon and the first real screen. It runs as soon as the code is
 * loaded, before anything is rendered. If a step fails, the customer can try again.
 */
export async function launch() {
  after(SPLASH_DELAY, () => setInitialRoute('splash'));
  startAllowedScan();
  const adobeObj = getAnalyticsData();
  trackPageLoadEvent(analyticsKeys.pages.LaunchScreen, { channel: analyticsKeys.channel.Intro, adobeObj });
  while (!useLaunch.getState().isComplete) {
    await runLaunchSteps().catch(error => {
      logErrorToCrashlytics(error);
      return askCustomer('noAnswer');
    });
  }
}

async function runLaunchSteps() {
  const [areSettingsRead] = await Promise.all([
    loadRemoteConfig(),
    // A start never resumes the session of an earlier run.
    deleteTokens().then(restorePhone).then(prefetchDevice),
  ]);
  await handleInitialLink();
  await checkForUpdates();
  isNewDevice = await registerDevice(() => askCustomer('noAnswer'));
  // The phone may have been offline until now. That mustn't let it skip a forced update.
  if (!areSettingsRead) await loadRemoteConfig().then(checkForUpdates);
  setInitialRoute((await findFirstScreen()) === 'mpin' ? 'signInMpin' : 'splash');
  useLaunch.setState({ isComplete: true });
}

/** Shows the notice of a planned upgrade at the bank, then updates the app if an update is due. */
async function checkForUpdates() {
  const upgrade = useStore.getState().fcServerStatus;
  if (upgrade && isUpgradeInProgress(upgrade, now())) await askCustomer('upgrade');
  await updateApp();
}

const restorePhone = () =>
  Promise.all([restoreFlags(), applyUserlangOnAppStart(useStore.getState().setAppLanguage)]);

async function findFirstScreen() {
  const fund = await cacheService.get(localAuthKeys.filterSchemeByInsIdData, FilterSchemeByInsIdData);
  const { deviceInfo, deepLinkStatus } = useStore.getState();
  return screenAfterLaunch({ device: deviceInfo ?? {}, isNewDevice, link: deepLinkStatus, fund });
}

/** Opens the first real screen. Also runs when Back has led to the launch screen again. */
export async function openFirstScreen() {
  if (sessionState() === 'signedIn') return navigate('landing');
  const screen = await findFirstScreen();
  isNewDevice = false;
  switch (screen) {
    case 'mpin':
      return reset('signInMpin');
    case 'introduction':
      return navigate('app_journey');
    case 'signUp':
      return navigate('auth', { screen: 'signUp' });
    case 'home':
      await RemoveUserData({ isFromOTP: true });
      return navigate('landing', { screen: 'home' });
    default:
      return navigateBasedOnPage(screen.page);
  }
}
