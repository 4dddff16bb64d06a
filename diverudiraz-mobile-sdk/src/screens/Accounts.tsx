import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Accounts = () => <PlaceholderScreen />;
