import { useEffect, useRef, useState } from 'react';
import { now, sleep } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { errors } from '#/core/errors';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { pollCallBackStatus } from './api';
import type { CallBackStatus } from './types';

/** How long to poll, in milliseconds. Polling starts once the page has ended, so the outcome should be known soon. */
const TIMEOUT = 60_000;

/** Polls for the outcome of an authentication until the bank has settled it, or until the customer leaves. */
export function usePollCallBackStatus(
  authCode: string | undefined,
  onSettled: (outcome: CallBackStatus) => void,
) {
  const [state, setState] = useState<'idle' | 'polling' | 'failed'>('idle');
  const hasLeft = useRef(false);
  // Guards against a second run: the page may report its last URL more than once.
  const isPolling = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const waitForOutcome = async () => {
    const end = now() + TIMEOUT;
    let isLast = false;
    while (!isLast) {
      // Polls once more after the deadline: the time may have passed in another app.
      isLast = now() >= end;
      const outcome = await pollCallBackStatus(useStore.getState().user?.id, authCode);
      if (hasLeft.current) return;
      if (typeof outcome.handleCallbackStatus === 'boolean') return onSettled(outcome);
      await sleep(GLOBAL_TIMEOUT);
      if (hasLeft.current) return;
    }
    throw new Error(errors.RetryLaterError);
  };
  const startPolling = async () => {
    if (isPolling.current) return;
    isPolling.current = true;
    setState('polling');
    try {
      await waitForOutcome();
    } catch (error) {
      if (hasLeft.current) return;
      isPolling.current = false;
      showErrorToast(error);
      setState('failed');
    }
  };
  return { state, startPolling };
}
