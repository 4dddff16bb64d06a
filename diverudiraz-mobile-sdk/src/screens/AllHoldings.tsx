import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const AllHoldings = () => <PlaceholderScreen />;
