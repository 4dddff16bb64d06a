import { useEffect } from 'react';

const PAUSE = 1500;

/** Tries a failed load once more after a pause. */
export function useDataLoadRetryToast(isError: boolean, retry: () => void) {
  useEffect(() => {
    if (!isError) return;
    const timer = setTimeout(retry, PAUSE);
    return () => clearTimeout(timer);
  }, [isError, retry]);
}
