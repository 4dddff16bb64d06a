import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const SpendAnalyserTabs = () => <PlaceholderScreen />;
