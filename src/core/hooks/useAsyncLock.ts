import { useRef, useState } from 'react';

/**
 * A lock against a double tap. Wraps what a press starts, and returns the function to call, and whether it is running.
 * While it is running, another call does nothing, and resolves with undefined.
 */
export function useAsyncLock<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) {
  const running = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const setRunning = (isRunning: boolean) => {
    running.current = isRunning;
    setIsBusy(isRunning);
  };
  const start = async (...args: Args) => {
    if (running.current) return undefined;
    setRunning(true);
    return run(...args).finally(() => setRunning(false));
  };
  return [start, isBusy] as const;
}
