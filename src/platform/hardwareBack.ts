import { BackHandler } from 'react-native';

/**
 * Listens to the phone's Back. The handler that came last is asked first; one that returns true ends the
 * matter. When none does, the phone goes back by itself.
 */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
