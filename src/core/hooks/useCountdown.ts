import { useEffect, useState } from 'react';
import { after, now } from '../clock';

const SECOND = 1000;

/**
 * A countdown timer in seconds. It stops one second past zero: `left` is then -1. It uses the clock, so time that the
 * app spends in the background counts.
 */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => now() + seconds * SECOND);
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    if (left < 0) return;
    const tick = () => {
      const remaining = Math.round((end - now()) / SECOND);
      // If somebody sets the phone's clock back, it still counts down.
      setLeft(Math.max(-1, Math.min(remaining, left - 1)));
    };
    return after(SECOND, tick);
  }, [left, end]);
  const restart = () => {
    setEnd(now() + seconds * SECOND);
    setLeft(seconds);
  };
  const stop = () => setLeft(-1);
  return { left, restart, stop };
}
