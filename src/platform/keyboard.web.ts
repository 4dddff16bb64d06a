import { makeMutable, withTiming } from 'react-native-reanimated';
import { addDeviceSwitches } from './plenviaDevice';

// A browser keeps the focused field in sight by itself.
export { Fragment as KeyboardProvider } from 'react';
export { ScrollView as KeyboardAwareScrollView, View as KeyboardAvoidingView } from 'react-native';

const shift = makeMutable(0);

addDeviceSwitches({ keyboard: (height: number) => shift.set(withTiming(-height)) });

export const useKeyboardShift = () => shift;
