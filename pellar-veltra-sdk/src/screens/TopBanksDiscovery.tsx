import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const TopBanksDiscovery = () => <PlaceholderScreen title="Top Banks" />;
