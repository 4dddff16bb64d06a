import { Platform, Vibration } from 'react-native';

/** A tick that the finger feels. An iPhone only knows a long one, which would be too much. */
export const tick = () => {
  if (Platform.OS !== 'ios') Vibration.vibrate(50);
};
