import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const MyBankAccountsScreen = () => <PlaceholderScreen title="Add Your Accounts" />;
