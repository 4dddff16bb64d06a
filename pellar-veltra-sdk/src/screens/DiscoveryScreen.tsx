import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const DiscoveryScreen = () => <PlaceholderScreen title="Select Your Bank" />;
