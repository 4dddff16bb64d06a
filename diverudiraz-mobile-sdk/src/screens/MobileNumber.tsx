import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const MobileNumber = () => <PlaceholderScreen />;
