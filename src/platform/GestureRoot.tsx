/** Must surround the content of every window, or gestures don't work in it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
