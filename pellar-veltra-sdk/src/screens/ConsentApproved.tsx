import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const ConsentApproved = () => <PlaceholderScreen title="Consent approved!" />;
