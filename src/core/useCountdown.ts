import { useEffect, useState } from 'react';
import { after, now } from './clock';

const SECOND = 1000;

/**
 * A countdown timer in seconds. It stops one second past zero: `left` is then -1. It goes by the clock, so time that
 * the app spends in the background counts.
 */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => now() + seconds * SECOND);
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    if (left < 0) return;
    return after(SECOND, () => setLeft(Math.max(-1, Math.round((end - now()) / SECOND))));
  }, [left, end]);
  const restart = () => {
    setEnd(now() + seconds * SECOND);
    setLeft(seconds);
  };
  const stop = () => setLeft(-1);
  return { left, restart, stop };
}
