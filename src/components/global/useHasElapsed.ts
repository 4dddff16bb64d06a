import { useEffect, useState } from 'react';
import { after } from '#/core/clock';

/**
 * True once the given number of milliseconds has passed. Loaders use it, since one that shows only briefly would
 * flicker.
 */
export function useHasElapsed(milliseconds: number) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => after(milliseconds, () => setIsLate(true)), [milliseconds]);
  return isLate;
}
