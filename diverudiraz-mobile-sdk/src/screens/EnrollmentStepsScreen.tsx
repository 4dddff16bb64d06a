import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const EnrollmentStepsScreen = () => <PlaceholderScreen />;
