import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Web = () => <PlaceholderScreen />;
