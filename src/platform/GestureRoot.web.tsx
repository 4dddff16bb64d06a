// A browser follows them by itself.
export { View as GestureRoot } from 'react-native';
