import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** The steps of opening an account. The settings, orders and deposits borrow some of them. */
export const AuthScreen = journey<'auth'>({
  etb_redirection: fetched(async () => (await import('./existingCustomer/RedirectionETB')).RedirectionETB),
  ntb_redirection: fetched(async () => (await import('./newToBank/RedirectionNTB')).RedirectionNTB),
  ChooseAccount: fetched(async () => (await import('./accountChoice/ChooseAccount')).ChooseAccount),
  details_review: fetched(async () => (await import('./review/DetailsReview')).DetailsReview),
  signUp: fetched(async () => (await import('./signUp/Signup')).Signup),
  verifyOTP: fetched(async () => (await import('./otp/VerifyOTP')).VerifyOTP),
  setPin: fetched(async () => (await import('./mpin/SetPin')).SetPin),
  pan: fetched(async () => (await import('./identity/Pan')).Pan),
  nomineeDetails: fetched(async () => (await import('#/features/nominees/NomineeDetails')).NomineeDetails),
  cnuNominee: fetched(async () => (await import('#/features/nominees/AddNomineeScreen')).AddNomineeScreen),
  professinalDetails: fetched(
    async () => (await import('./professionalDetails/ProfessionalDetails')).ProfessionalDetails,
  ),
  declaration: fetched(async () => (await import('./declaration/Declaration')).Declaration),
  SuccessfulScreen: fetched(async () => (await import('./success/SuccessfulScreen')).SuccessfulScreen),
  EmailIdAndPan: fetched(async () => (await import('./newToBank/EmailIdAndPan')).EmailIdAndPan),
  ChangeMPin: fetched(async () => (await import('./mpin/ChangeMPin')).ChangeMPin),
  VerifyMpin: fetched(async () => (await import('./mpin/VerifyMpin')).VerifyMpin),
});
