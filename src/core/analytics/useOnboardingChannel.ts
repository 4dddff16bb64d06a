import { useStore } from '../store';
import { analyticsKeys } from './analyticsKeys';

const { Onboarding, Onboarding_CAS } = analyticsKeys.channel;

/** The analytics channel of a sign-up or sign-in. A customer who wants to import a statement (CAS) has another one. */
export const useOnboardingChannel = () => useStore(state => (state.isCasFlow ? Onboarding_CAS : Onboarding));
