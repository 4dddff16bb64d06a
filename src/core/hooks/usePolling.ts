import { useEffect, useEffectEvent, useState } from 'react';
import { after } from '../clock';

const POLL_INTERVAL = 15_000;

/** Polls the bank for the progress of something, for as long as the customer waits for it. */
export function usePolling(isAwaited: boolean, poll: () => void) {
  const [polls, setPolls] = useState(0);
  const pollNow = useEffectEvent(poll);
  useEffect(() => {
    if (!isAwaited) return;
    return after(POLL_INTERVAL, () => {
      pollNow();
      setPolls(polls + 1);
    });
  }, [isAwaited, polls]);
}
