/** What touches are followed in. Every window needs one around all else. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
