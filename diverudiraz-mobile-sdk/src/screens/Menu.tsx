import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Menu = () => <PlaceholderScreen />;
