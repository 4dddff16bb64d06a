import { logBreadcrumb } from '#/core/analytics/crash';
import { cacheService, localAuthKeys } from '#/core/cache';
import { createQueue } from '#/core/createQueue';
import { navigate } from '#/core/navigation/navigation';
import { object, string } from '#/core/schema';
import { showErrorToast } from '#/core/toasts';
import { resumeOnboarding } from '#/features/onboarding/resumeOnboarding';
import { openDiverudiraz } from '#/features/passbook/openDiverudiraz';
import { isAndroid } from '#/platform/build';
import { trackNotificationClick } from '#/platform/campaign';
import type { PushMessage, TapOrigin } from '#/platform/push';
import { isAuthScreens } from '../isAuthScreens';

const hasMpin = async () => Boolean(await cacheService.get(localAuthKeys.mpinSetup));

export async function navigateWithScreenId(screen?: string) {
  if (!(await hasMpin())) return navigate('auth', { screen: 'signUp' });
  switch (screen) {
    case 'onboarding':
      return resumeOnboarding();
    case 'diverudiraz':
      return openDiverudiraz();
    case 'dashboard':
      return navigate('landing', { screen: 'dashboard' });
    default:
      if (screen) logBreadcrumb(`Notification for an unknown screen: ${screen}`);
  }
}

/** Opens the screen of a notification that was tapped. During a sign-in or sign-up it waits. */
export async function onNotificationClick(message: PushMessage, origin: TapOrigin) {
  // Android has opened the app already, on the screen where it was left.
  if (isAndroid && origin === 'background') return trackNotificationClick(message);
  try {
    if (isAuthScreens()) await cacheService.set(localAuthKeys.notificationOpened, message);
    else await navigateWithScreenId(message.data?.screen);
  } catch (error) {
    showErrorToast(error);
  }
}

const WaitingTap = object({ data: object({ screen: string }) });

/** The customer may reach the tabs twice in quick succession. Only the first time may take the tap (a race). */
const enqueue = createQueue();

const takeWaitingTap = () =>
  enqueue(async () => {
    const tap = await cacheService.get(localAuthKeys.notificationOpened, WaitingTap);
    await cacheService.remove(localAuthKeys.notificationOpened);
    return tap;
  });

/**
 * Opens the screen of the last notification that had to wait, once the customer reaches the tabs. Without an MPIN that
 * would be the sign-up, which they may just have left.
 */
export async function checkInitialNotification({ hasLeftSignUp = false } = {}) {
  const tap = await takeWaitingTap();
  if (!tap || (hasLeftSignUp && !(await hasMpin()))) return;
  await navigateWithScreenId(tap.data?.screen);
}
