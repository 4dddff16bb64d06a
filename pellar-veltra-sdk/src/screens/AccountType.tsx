import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const AccountType = () => <PlaceholderScreen title="Add Accounts" />;
