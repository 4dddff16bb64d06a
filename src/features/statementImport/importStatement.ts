import { navigate, sameScreenCheck } from '#/core/navigation/navigation';
import type { Destination, RouteParams } from '#/core/navigation/routes';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser } from '#/core/types';
import { onBoardingStage } from '#/features/onboarding/stages';

/** The screen for the import of a statement. Customers without an MPIN first continue with their sign-up. */
export function statementImportDestination(user: AppUser, params?: RouteParams<'cas'>): Destination {
  if (user.mpinSetup) return ['cas', params];
  const { remarks = '', contactNumber: phoneNumber, contactNumberCountryCode: countryCode } = user;
  const appUserStatus = user.appUserStatus || 1;
  const screen = onBoardingStage(appUserStatus);
  switch (screen) {
    case 'BlockCustomer':
      return ['auth', { screen: 'pan', params: { isOpenWarningModal: true, appUserStatus, remarks } }];
    case 'pan':
      return ['auth', { screen, params: { phoneNumber, countryCode } }];
    default:
      // Without a name, the first screen of `auth` would open, which is a later step.
      return ['auth', { screen: screen ?? 'signUp' }];
  }
}

/** Starts the import of a statement of other holdings, for customers and guests. */
export async function importStatement() {
  const { user, setCasFlow } = useStore.getState();
  if (!user?.id) {
    setCasFlow(true);
    return navigate('auth', { screen: 'signUp', params: { isCasFlow: true } });
  }
  const isSameScreen = sameScreenCheck();
  try {
    // Only customers without an MPIN have to wait: the bank knows the next step of their sign-up.
    const latest = user.mpinSetup ? user : await refreshUser();
    if (!isSameScreen()) return;
    setCasFlow(true);
    navigate(...statementImportDestination(latest));
  } catch (error) {
    showErrorToast(error);
  }
}
