import { useEffect, useState } from 'react';
import { after } from '#/core/clock';

/** Whether something has taken so many milliseconds: what stands in for less only flickers. */
export function useIsLate(patience: number) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => after(patience, () => setIsLate(true)), [patience]);
  return isLate;
}
