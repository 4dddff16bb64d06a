import { useEffect, useState } from 'react';
import { after } from '#/core/clock';

/** True after so many milliseconds. For loaders: one that shows for less time only flickers. */
export function useHasElapsed(patience: number) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => after(patience, () => setIsLate(true)), [patience]);
  return isLate;
}
