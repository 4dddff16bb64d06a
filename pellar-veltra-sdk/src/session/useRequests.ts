import { useEffect, useRef } from 'react';
import { ask } from '../socket/ask';
import type { SocketMessage } from '../socket/messages';

/**
 * A screen's requests: `ask` goes to the aggregator, `call` to the bank. To prevent races, neither settles once the
 * customer has left the screen: code after an `await` never runs then.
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
