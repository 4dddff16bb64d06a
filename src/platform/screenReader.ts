import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the phone reads its screen out. */
export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();

/** Whether it does so now; it may begin while the app is open. */
export function useScreenReader() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isScreenReaderOn().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}
