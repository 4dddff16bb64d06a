import { useEffect, useRef } from 'react';
import type { SocketMessage } from '../socket/messages';
import { sendRequest } from '../socket/sendRequest';
import { useAppContext } from '../state/AppContext';

/**
 * A screen's requests: `sendRequest` goes to the aggregator, `call` to the bank. To prevent races, neither settles once
 * the customer has left the screen: code after an `await` never runs then.
 */
export function useRequests() {
  const { setLoading } = useAppContext();
  const controller = useRef<AbortController>(null);
  useEffect(() => {
    controller.current = new AbortController();
    return () => {
      controller.current?.abort();
      // The code that would do this after the answer never runs now.
      setLoading(false);
    };
  }, [setLoading]);
  return {
    sendRequest: (message: SocketMessage, replyNames: string[]) =>
      sendRequest(message, replyNames, { signal: controller.current?.signal }),
    call: <T>(request: Promise<T>) =>
      new Promise<T>(resolve => {
        request.then(result => {
          if (!controller.current?.signal.aborted) resolve(result);
        });
      }),
  };
}
