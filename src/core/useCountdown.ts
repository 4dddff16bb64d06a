import { useEffect, useState } from 'react';
import { after, now } from './clock';

const SECOND = 1000;

/**
 * Counts seconds down to nought, and one further: then `left` is -1 and the wait is over. It goes by the clock, so that
 * time spent in the background counts.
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
