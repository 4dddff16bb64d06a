import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/**
 * The screens of the sign-up. Settings, orders and deposits reuse some of them. A customer of the bank sees them in
 * this order:
 *
 * 1. `signUp`, `verifyOTP`, `pan`, the bank's own page, `setPin`, `security_tips` (a route of its own)
 * 2. `ChooseAccount`, `etb_redirection` for the signature, `professinalDetails`, `declaration`, `nomineeDetails`,
 *    `details_review`
 * 3. `etb_redirection` for the KYC, `SuccessfulScreen`
 *
 * People who are new to the bank end at `ntb_redirection` after `setPin`.
 */
export const AuthScreen = createJourneyNavigator<'auth'>({
  etb_redirection: lazyComponent(
    async () => (await import('#/features/onboarding/existingCustomer/RedirectionETB')).RedirectionETB,
  ),
  ntb_redirection: lazyComponent(
    async () => (await import('#/features/onboarding/newToBank/RedirectionNTB')).RedirectionNTB,
  ),
  ChooseAccount: lazyComponent(
    async () => (await import('#/features/onboarding/accountChoice/ChooseAccount')).ChooseAccount,
  ),
  details_review: lazyComponent(
    async () => (await import('#/features/onboarding/review/DetailsReview')).DetailsReview,
  ),
  signUp: lazyComponent(async () => (await import('#/features/onboarding/signUp/Signup')).Signup),
  verifyOTP: lazyComponent(async () => (await import('#/features/onboarding/otp/VerifyOTP')).VerifyOTP),
  setPin: lazyComponent(async () => (await import('#/features/onboarding/mpin/SetPin')).SetPin),
  pan: lazyComponent(async () => (await import('#/features/onboarding/identity/Pan')).Pan),
  nomineeDetails: lazyComponent(
    async () => (await import('#/features/nominees/NomineeDetails')).NomineeDetails,
  ),
  cnuNominee: lazyComponent(
    async () => (await import('#/features/nominees/AddNomineeScreen')).AddNomineeScreen,
  ),
  professinalDetails: lazyComponent(
    async () =>
      (await import('#/features/onboarding/professionalDetails/ProfessionalDetails')).ProfessionalDetails,
  ),
  declaration: lazyComponent(
    async () => (await import('#/features/onboarding/declaration/Declaration')).Declaration,
  ),
  SuccessfulScreen: lazyComponent(
    async () => (await import('#/features/onboarding/success/SuccessfulScreen')).SuccessfulScreen,
  ),
  EmailIdAndPan: lazyComponent(
    async () => (await import('#/features/onboarding/newToBank/EmailIdAndPan')).EmailIdAndPan,
  ),
  ChangeMPin: lazyComponent(async () => (await import('#/features/onboarding/mpin/ChangeMPin')).ChangeMPin),
  VerifyMpin: lazyComponent(async () => (await import('#/features/onboarding/mpin/VerifyMpin')).VerifyMpin),
});
