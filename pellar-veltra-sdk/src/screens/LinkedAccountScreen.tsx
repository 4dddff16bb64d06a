import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const LinkedAccountScreen = () => <PlaceholderScreen title="Account Details" />;
