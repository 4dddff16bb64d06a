import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Splash = () => <PlaceholderScreen />;
