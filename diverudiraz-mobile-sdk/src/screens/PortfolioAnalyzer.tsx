import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const PortfolioAnalyzer = () => <PlaceholderScreen />;
