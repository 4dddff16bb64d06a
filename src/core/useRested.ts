import { useEffect, useState } from 'react';
import { after } from './clock';

/** Debounces a value: gives it once it has stayed the same for a while. So a search waits until typing stops. */
export function useRested<T>(value: T, milliseconds = 500): T {
  const [rested, setRested] = useState(value);
  useEffect(() => after(milliseconds, () => setRested(value)), [value, milliseconds]);
  return rested;
}
