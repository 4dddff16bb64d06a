import { useEffect, useRef } from 'react';
import { ask } from '../socket/ask';
import type { SocketMessage } from '../socket/messages';

/**
 * What a screen asks, of the aggregator by `ask` and of the bank by `call`. Once the screen is left nothing is answered
 * any more: what follows an `await` never runs.
 */
export function useRequests() {
  const life = useRef<AbortController>(null);
  useEffect(() => {
    life.current = new AbortController();
    return () => life.current?.abort();
  }, []);
  return {
    ask: (message: SocketMessage, replyNames: string[]) =>
      ask(message, replyNames, { signal: life.current?.signal }),
    call: <T>(request: Promise<T>) =>
      new Promise<T>(resolve => {
        request.then(result => {
          if (!life.current?.signal.aborted) resolve(result);
        });
      }),
  };
}
