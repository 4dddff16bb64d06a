import { useState } from 'react';

/**
 * What a sheet was last opened with, which stays while it slides away, and the number of the opening: as its `key` it
 * lets each one start afresh.
 */
export function useOpening<Open>(open: Open | null) {
  const [opening, setOpening] = useState({ open, count: 0 });
  if (open && open !== opening.open) setOpening({ open, count: opening.count + 1 });
  return opening;
}
