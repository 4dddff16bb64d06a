import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const ErrorView = () => <PlaceholderScreen />;
