import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const ConsentStatus = () => <PlaceholderScreen />;
