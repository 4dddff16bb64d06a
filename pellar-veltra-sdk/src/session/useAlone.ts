import { useRef, useState } from 'react';

/** What a press begins. While it runs another press does nothing. */
export function useAlone(run: () => Promise<unknown>) {
  const running = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const setRunning = (isRunning: boolean) => {
    running.current = isRunning;
    setIsBusy(isRunning);
  };
  const start = () => {
    if (running.current) return;
    setRunning(true);
    run().finally(() => setRunning(false));
  };
  return [start, isBusy] as const;
}
