import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const NotificationInbox = () => <PlaceholderScreen />;
