import { useEffect } from 'react';
import { after } from './clock';

const PAUSE = 1500;

/** Retries a failed load after a pause. Where several parts of a screen show it, they share the retry. */
export function useDataLoadRetryToast(isError: boolean, retry: (options: { cancelRefetch: false }) => void) {
  useEffect(
    () => (isError ? after(PAUSE, () => retry({ cancelRefetch: false })) : undefined),
    [isError, retry],
  );
}
