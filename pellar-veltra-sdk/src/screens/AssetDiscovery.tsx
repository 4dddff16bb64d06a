import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const AssetDiscovery = () => <PlaceholderScreen title="Demat Accounts" />;
