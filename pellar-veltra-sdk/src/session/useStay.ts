import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { onHardwareBack } from '#/platform/hardwareBack';

/** While this is true, neither the phone's Back nor a swipe leaves the package. */
export function useStay(isStaying: boolean) {
  const host = useNavigation().getParent();
  useEffect(() => {
    if (!isStaying) return;
    host?.setOptions({ gestureEnabled: false });
    return onHardwareBack(() => true);
  }, [host, isStaying]);
}
