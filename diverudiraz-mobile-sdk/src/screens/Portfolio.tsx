import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Portfolio = () => <PlaceholderScreen />;
