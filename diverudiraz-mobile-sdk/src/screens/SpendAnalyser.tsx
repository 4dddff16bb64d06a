import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const SpendAnalyser = () => <PlaceholderScreen />;
