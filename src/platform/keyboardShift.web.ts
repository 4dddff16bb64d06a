import { makeMutable, withTiming } from 'react-native-reanimated';
import { addDeviceSwitches } from './plenviaDevice';

const shift = makeMutable(0);

addDeviceSwitches({ keyboard: (height: number) => shift.set(withTiming(-height)) });

export const useKeyboardShift = () => shift;
