import { checkUserOnboarded } from '#/core/account';
import { cacheService, localAuthKeys } from '#/core/cache';
import { expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { navigateToLanguageChange } from '#/core/language';
import { navigate, navigateDispatch } from '#/core/navigation';
import { useStore } from '#/core/store';
import { updatingConsentForDosAndDonts } from '#/core/threats';
import { deviceInfo } from '#/platform/deviceInfo';

export interface SecurityTipsParams {
  /** Opened by the sign-in. */
  isFromMpin?: boolean;
  /** What the customer's holdings are worth. */
  marketValue?: number | null;
  /** The customer is new to the bank. */
  ntb?: boolean;
}

/** Records the consent at the bank, and remembers it for this version of the app. */
export async function acceptTips() {
  const userId = useStore.getState().user?.id;
  if (userId) expectDone(await onceRenewed(() => updatingConsentForDosAndDonts(userId, { consent: true })));
  await cacheService.set(localAuthKeys.appVersion, deviceInfo.version);
}

/** Where the customer goes from the tips. */
export function goOnFromTips({ isFromMpin, marketValue, ntb }: SecurityTipsParams) {
  const openTabs = () => navigate('landing', { screen: marketValue ? 'dashboard' : 'home' });
  if (!isFromMpin) {
    if (ntb) return navigateDispatch('auth', 'ntb_redirection', { redirectedFrom: 'mpin' });
    return navigateDispatch('auth', 'ChooseAccount');
  }
  if (checkUserOnboarded(useStore.getState().user)) return navigateToLanguageChange(openTabs);
  openTabs();
}
