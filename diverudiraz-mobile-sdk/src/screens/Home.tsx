import { PlaceholderScreen } from '../kit/PlaceholderScreen';

export const Home = () => <PlaceholderScreen />;
