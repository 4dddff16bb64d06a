import { useState } from 'react';

/**
 * The value that a sheet was last opened with. It stays while the sheet slides away. `count` is for the sheet's `key`,
 * so that each opening starts with a fresh state.
 */
export function useLastOpened<Open>(open: Open | null) {
  const [opening, setOpening] = useState({ open, count: 0 });
  if (open && open !== opening.open) setOpening({ open, count: opening.count + 1 });
  return opening;
}
