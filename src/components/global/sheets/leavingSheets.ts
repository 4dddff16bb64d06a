import { create } from 'zustand';

/**
 * How many sheets are sliding away. An iPhone loses a window that opens beside one which hasn't closed, so the next
 * sheet waits for it. For the same reason a sheet that opens over another one stands inside that one.
 */
export const useLeaving = create(() => ({ count: 0 }));

/** Counts a sheet until what this gives is called. */
export function leave() {
  useLeaving.setState(({ count }) => ({ count: count + 1 }));
  return () => useLeaving.setState(({ count }) => ({ count: count - 1 }));
}
