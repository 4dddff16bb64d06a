import { useEffect } from 'react';
import { onHardwareBack } from '#/platform/hardwareBack';

/** While this is true, the phone's Back doesn't leave the package. No swipe ever does. */
export function useBlockBack(isStaying: boolean) {
  useEffect(() => {
    if (isStaying) return onHardwareBack(() => true);
  }, [isStaying]);
}
