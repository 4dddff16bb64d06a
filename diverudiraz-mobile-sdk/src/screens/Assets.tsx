import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Assets = () => <PlaceholderScreen />;
