import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Onboarding = () => <PlaceholderScreen />;
