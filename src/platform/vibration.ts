import { Platform, Vibration } from 'react-native';

/** A short vibration (haptic feedback). An iPhone only offers a long one, which would be too much. */
export const vibrateBriefly = () => {
  if (Platform.OS !== 'ios') Vibration.vibrate(50);
};
