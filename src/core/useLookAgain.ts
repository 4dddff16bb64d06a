import { useEffect, useEffectEvent, useState } from 'react';
import { after } from './clock';

const REST = 15_000;

/** Looks now and then how the bank gets on with something, for as long as a customer waits for it. */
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
