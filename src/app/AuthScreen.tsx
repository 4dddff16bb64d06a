import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** The steps of opening an account. The settings, orders and deposits borrow some of them. */
export const AuthScreen = journey<'auth'>({
  etb_redirection: fetched(
    async () => (await import('#/features/onboarding/existingCustomer/RedirectionETB')).RedirectionETB,
  ),
  ntb_redirection: fetched(
    async () => (await import('#/features/onboarding/newToBank/RedirectionNTB')).RedirectionNTB,
  ),
  ChooseAccount: fetched(
    async () => (await import('#/features/onboarding/accountChoice/ChooseAccount')).ChooseAccount,
  ),
  details_review: fetched(
    async () => (await import('#/features/onboarding/review/DetailsReview')).DetailsReview,
  ),
  signUp: fetched(async () => (await import('#/features/onboarding/signUp/Signup')).Signup),
  verifyOTP: fetched(async () => (await import('#/features/onboarding/otp/VerifyOTP')).VerifyOTP),
  setPin: fetched(async () => (await import('#/features/onboarding/mpin/SetPin')).SetPin),
  pan: fetched(async () => (await import('#/features/onboarding/identity/Pan')).Pan),
  nomineeDetails: fetched(async () => (await import('#/features/nominees/NomineeDetails')).NomineeDetails),
  cnuNominee: fetched(async () => (await import('#/features/nominees/AddNomineeScreen')).AddNomineeScreen),
  professinalDetails: fetched(
    async () =>
      (await import('#/features/onboarding/professionalDetails/ProfessionalDetails')).ProfessionalDetails,
  ),
  declaration: fetched(
    async () => (await import('#/features/onboarding/declaration/Declaration')).Declaration,
  ),
  SuccessfulScreen: fetched(
    async () => (await import('#/features/onboarding/success/SuccessfulScreen')).SuccessfulScreen,
  ),
  EmailIdAndPan: fetched(
    async () => (await import('#/features/onboarding/newToBank/EmailIdAndPan')).EmailIdAndPan,
  ),
  ChangeMPin: fetched(async () => (await import('#/features/onboarding/mpin/ChangeMPin')).ChangeMPin),
  VerifyMpin: fetched(async () => (await import('#/features/onboarding/mpin/VerifyMpin')).VerifyMpin),
});
