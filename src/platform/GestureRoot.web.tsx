// A browser needs no such view.
export { View as GestureRoot } from 'react-native';
