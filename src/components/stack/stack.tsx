/** The stack navigator. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';

/** On a phone the code of every page is at hand. */
export const useHeldPage = (_isWaiting: boolean) => {};
