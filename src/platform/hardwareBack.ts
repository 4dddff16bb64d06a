import { BackHandler } from 'react-native';

/**
 * Handles the phone's Back button. The latest handler runs first. If one returns true, the others don't run; if none
 * does, the phone goes back by itself.
 */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
