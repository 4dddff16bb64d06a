import { cacheService, localAuthKeys } from '#/core/cache';
import { logBreadcrumb } from '#/core/crash';
import { navigate } from '#/core/navigation';
import { showErrorToast } from '#/core/toasts';
import { resumeOnboarding } from '#/features/onboarding/resumeOnboarding';
import { openDiverudiraz } from '#/features/passbook/openDiverudiraz';
import { isAndroid } from '#/platform/build';
import { trackNotificationClick } from '#/platform/campaign';
import type { PushMessage, TapOrigin } from '#/platform/push';
import { storageCacheService } from '#/platform/storageCacheService';
import { isAuthScreens } from '../isAuthScreens';

export async function navigateWithScreenId(screen?: string) {
  if (!(await cacheService.get(localAuthKeys.mpinSetup))) return navigate('auth', { screen: 'signUp' });
  switch (screen) {
    case 'onboarding':
      return resumeOnboarding();
    case 'diverudiraz':
      return openDiverudiraz();
    case 'dashboard':
      return navigate('landing', { screen: 'dashboard' });
    default:
      if (screen) logBreadcrumb(`A notification to nowhere: ${screen}`);
  }
}

/** Opens the screen of a notification that was tapped. During a sign-in or sign-up it waits. */
export async function onNotificationClick(message: PushMessage, origin: TapOrigin) {
  // Android has opened the app already, on the screen where it was left.
  if (isAndroid && origin === 'background') return trackNotificationClick(message);
  try {
    if (isAuthScreens()) storageCacheService.set(localAuthKeys.notificationOpened, message);
    else await navigateWithScreenId(message.data?.screen);
  } catch (error) {
    showErrorToast(error);
  }
}

/** Opens the screen of the last notification that had to wait, once the customer reaches the tabs. */
export async function checkInitialNotification() {
  const message = storageCacheService.get<PushMessage>(localAuthKeys.notificationOpened);
  storageCacheService.set(localAuthKeys.notificationOpened, null);
  if (message) await navigateWithScreenId(message.data?.screen);
}
