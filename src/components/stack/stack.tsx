/** The stack navigator. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';

/** Does nothing on a phone, where the code of every page is available at once. */
export const useHidePageWhile = (_isWaiting: boolean) => {};
