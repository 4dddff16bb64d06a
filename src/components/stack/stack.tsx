/** Pages that lie on one another. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';

/** A phone has every page's code at hand. */
export const useHeldPage = (_isWaiting: boolean) => {};
