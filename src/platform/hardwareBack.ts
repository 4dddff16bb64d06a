import { BackHandler } from 'react-native';

/**
 * Handles the phone's Back. The latest handler is asked first. One that returns true stops the search; if none does,
 * the phone goes back by itself.
 */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
