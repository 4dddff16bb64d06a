import { useEffect, useState } from 'react';
import { after } from '#/core/clock';

/**
 * True once the given number of milliseconds has passed. Loaders use it, since one that shows only briefly would
 * flicker.
 */
export function useHasElapsed(milliseconds: number) {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => after(milliseconds, () => setHasElapsed(true)), [milliseconds]);
  return hasElapsed;
}
