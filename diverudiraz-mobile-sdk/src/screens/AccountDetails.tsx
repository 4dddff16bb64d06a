import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const AccountDetails = () => <PlaceholderScreen />;
