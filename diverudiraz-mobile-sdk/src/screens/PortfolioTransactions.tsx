import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const PortfolioTransactions = () => <PlaceholderScreen />;
