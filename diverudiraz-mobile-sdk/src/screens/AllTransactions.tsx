import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const AllTransactions = () => <PlaceholderScreen />;
