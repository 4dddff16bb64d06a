import { useEffect, useState } from 'react';
import { after } from '../clock';

/** Debounces a value: returns it once it has stayed the same for a while. So a search waits until typing stops. */
export function useDebouncedValue<T>(value: T, milliseconds = 500): T {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => after(milliseconds, () => setDebounced(value)), [value, milliseconds]);
  return debounced;
}
