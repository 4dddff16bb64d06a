import { cacheService, localAuthKeys } from '#/core/cache';
import { now } from '#/core/clock';
import { logErrorToCrashlytics } from '#/core/crash';
import { applyUserlangOnAppStart } from '#/core/language';
import { navigate, reset } from '#/core/navigation';
import { RemoveUserData } from '#/core/session/removal';
import { sessionState } from '#/core/session/state';
import { dropTokens } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import type { FilterSchemeByInsIdData } from '#/core/types';
import { takeInitialLink } from '../links/handleLinks';
import { navigateBasedOnPage } from '../links/navigateBasedOnPage';
import { loadRemoteConfig } from '../startUp/remoteConfig';
import { updateApp } from './appUpdate';
import { lookUpEarly, meetDevice } from './meetDevice';
import { restoreFlags } from './restoreFlags';
import { firstStop, isUpgradeOpen } from './rules';

/** What the start may have to stop for: news of an upgrade of the bank, or a bank that can't be reached. */
export type LaunchQuestion = 'upgrade' | 'noAnswer';

type Ask = (question: LaunchQuestion) => Promise<void>;

/** From the icon's tap to the first real screen. Whatever goes wrong, the customer can begin again. */
export async function launch(ask: Ask) {
  try {
    await start(ask);
  } catch (error) {
    logErrorToCrashlytics(error);
    await ask('noAnswer');
    await launch(ask);
  }
}

const restorePhone = () =>
  Promise.all([restoreFlags(), applyUserlangOnAppStart(useStore.getState().setAppLanguage)]);

/** What a start needs to know and no screen has to wait for. */
async function prepare() {
  await forgetLastRun();
  await Promise.all([restorePhone().then(lookUpEarly), loadRemoteConfig()]);
}

let preparation: Promise<void> | undefined;

/** Begins with the app's code, while the first screen is still being built. */
export const prepareLaunch = () => {
  preparation = prepare();
};

async function start(ask: Ask) {
  await (preparation ?? prepare());
  preparation = undefined;
  await takeInitialLink();
  const upgrade = useStore.getState().fcServerStatus;
  if (upgrade && isUpgradeOpen(upgrade, now())) await ask('upgrade');
  await updateApp();
  const isNewDevice = await meetDevice(() => ask('noAnswer'));
  await enterApp(isNewDevice);
}

/** A start never resumes the sign-in of an earlier run. */
async function forgetLastRun() {
  useStore.getState().setTabInitialValue(0);
  await dropTokens();
}

/** Leaves the launch screen: at the end of the start, and when Back has led to it again. */
export async function enterApp(isNewDevice = false) {
  if (sessionState() === 'signedIn') return navigate('landing');
  const fund = await cacheService.get<FilterSchemeByInsIdData>(localAuthKeys.filterSchemeByInsIdData);
  const { deviceInfo, deepLinkStatus } = useStore.getState();
  const stop = firstStop({ device: deviceInfo ?? {}, isNewDevice, link: deepLinkStatus, fund });
  switch (stop) {
    case 'mpin':
      return reset('signInMpin');
    case 'introduction':
      return navigate('app_journey');
    case 'signUp':
      return navigate('auth', { screen: 'signUp' });
    case 'home':
      await RemoveUserData({ resetBiometric: true, isFromOTP: true });
      return navigate('landing', { screen: 'home' });
    default:
      return navigateBasedOnPage(stop.page);
  }
}
