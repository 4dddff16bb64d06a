import { useEffect } from 'react';
import { after } from './clock';

const PAUSE = 1500;

/** Tries a load again a moment after it has failed. */
export function useDataLoadRetryToast(isError: boolean, retry: () => void) {
  useEffect(() => (isError ? after(PAUSE, retry) : undefined), [isError, retry]);
}
