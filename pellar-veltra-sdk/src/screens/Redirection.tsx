import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Redirection = () => <PlaceholderScreen title="Redirection" />;
