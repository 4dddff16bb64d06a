import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const VerifyOtp = () => <PlaceholderScreen />;
