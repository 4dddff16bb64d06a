import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Transactions = () => <PlaceholderScreen />;
