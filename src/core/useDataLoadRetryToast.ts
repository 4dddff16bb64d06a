import { useEffect } from 'react';
import { after } from './clock';

const PAUSE = 1500;

/** Tries a load again a moment after it has failed. Where several parts of a screen show it, they share the try. */
export function useDataLoadRetryToast(isError: boolean, retry: (options: { cancelRefetch: false }) => void) {
  useEffect(
    () => (isError ? after(PAUSE, () => retry({ cancelRefetch: false })) : undefined),
    [isError, retry],
  );
}
