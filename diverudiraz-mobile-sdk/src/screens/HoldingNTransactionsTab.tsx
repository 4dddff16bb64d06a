import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const HoldingNTransactionsTab = () => <PlaceholderScreen />;
