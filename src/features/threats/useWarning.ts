import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';

/** Whether to show a warning now: only on the current screen, and a moment after it has opened. */
export function useWarning(isDue: boolean) {
  const isFocused = useIsFocused();
  const [isDelayOver, setIsDelayOver] = useState(false);
  const mayShow = isDue && isFocused;
  useEffect(() => {
    if (!mayShow) return;
    const cancel = after(GLOBAL_TIMEOUT, () => setIsDelayOver(true));
    return () => {
      cancel();
      setIsDelayOver(false);
    };
  }, [mayShow]);
  return mayShow && isDelayOver;
}
