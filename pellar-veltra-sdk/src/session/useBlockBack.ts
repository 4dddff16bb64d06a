import { useEffect } from 'react';
import { onHardwareBack } from '#/platform/hardwareBack';

/** While `isBlocked` is true, the phone's Back doesn't close the package. Swipes never do. */
export function useBlockBack(isBlocked: boolean) {
  useEffect(() => {
    if (isBlocked) return onHardwareBack(() => true);
  }, [isBlocked]);
}
