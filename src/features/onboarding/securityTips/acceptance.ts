import { cacheService, localAuthKeys } from '#/core/cache';
import { updatingConsentForDosAndDonts } from '#/core/device/threats';
import { expectDone } from '#/core/http/parseResponse';
import { navigateToLanguageChange } from '#/core/i18n/language';
import { navigate, navigateDispatch } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { checkUserOnboarded } from '#/core/user/account';
import { deviceInfo } from '#/platform/deviceInfo';

export interface SecurityTipsParams {
  /** Opened by the sign-in. */
  isFromMpin?: boolean;
  /** The value of the customer's holdings. */
  marketValue?: number | null;
  /** The customer is new to the bank. */
  ntb?: boolean;
}

/** Saves the consent at the bank, and on this phone for this version of the app. */
export async function acceptTips() {
  const userId = useStore.getState().user?.id;
  if (userId) expectDone(await updatingConsentForDosAndDonts(userId, { consent: true }));
  await cacheService.set(localAuthKeys.appVersion, deviceInfo.version);
}

/** Opens the next screen after the tips. */
export function proceedAfterTips({ isFromMpin, marketValue, ntb }: SecurityTipsParams) {
  const openTabs = () => navigate('landing', { screen: marketValue ? 'dashboard' : 'home' });
  if (!isFromMpin) {
    if (ntb) return navigateDispatch('auth', 'ntb_redirection', { redirectedFrom: 'mpin' });
    return navigateDispatch('auth', 'ChooseAccount');
  }
  if (checkUserOnboarded(useStore.getState().user)) return navigateToLanguageChange(openTabs);
  openTabs();
}
