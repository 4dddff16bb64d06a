import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const PortfolioTabs = () => <PlaceholderScreen />;
