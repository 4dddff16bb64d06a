import { useEffect, useState } from 'react';
import { after } from './clock';

/** A value once it has stayed the same for a while: a search waits until the customer has stopped typing. */
export function useRested<T>(value: T, milliseconds = 500): T {
  const [rested, setRested] = useState(value);
  useEffect(() => after(milliseconds, () => setRested(value)), [value, milliseconds]);
  return rested;
}
