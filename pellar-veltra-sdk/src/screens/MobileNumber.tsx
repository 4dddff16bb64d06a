import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const MobileNumber = () => <PlaceholderScreen title="Enter Mobile Number" />;
