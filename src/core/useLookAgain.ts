import { useEffect, useEffectEvent, useState } from 'react';
import { after } from './clock';

const REST = 15_000;

/** Polling: asks the bank again and again how something is getting on, for as long as the customer waits for it. */
export function useLookAgain(isAwaited: boolean, look: () => void) {
  const [looks, setLooks] = useState(0);
  const lookNow = useEffectEvent(look);
  useEffect(() => {
    if (!isAwaited) return;
    return after(REST, () => {
      lookNow();
      setLooks(looks + 1);
    });
  }, [isAwaited, looks]);
}
