import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether a screen reader is on. */
export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();

/** The same as a hook, which follows changes. */
export function useScreenReader() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isScreenReaderOn().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}
