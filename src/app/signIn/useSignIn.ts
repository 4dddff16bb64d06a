import { useRef, useState } from 'react';
import { after, pause } from '#/core/clock';
import { defaultInActiveTime, GLOBAL_TIMEOUT } from '#/core/constants';
import { errors } from '#/core/errors';
import { NoAnswer } from '#/core/http/bodyOf';
import type { ApiErrorBody } from '#/core/http/outcome';
import { countDeed } from '#/core/session/inactivity';
import { noteProof } from '#/core/session/state';
import { hideToasts, showErrorToast } from '#/core/toasts';
import type { LoginTokenResponse } from '#/core/types';
import { useQuestion } from '#/core/useQuestion';
import { completeSignIn, leaveForSignUp, type SignInQuestion } from './completeSignIn';
import { refusalOf, type SignInWay } from './rules';
import { registerAgain } from './thisPhone';

/** Time to read why nothing came of it. */
const NO_ANSWER_TIME = 1500;

/** Asks the bank to let the customer in, and sees them to their first screen. */
export function useSignIn() {
  const [isWaiting, setIsWaiting] = useState(false);
  // A phone left alone halfway through must not let somebody else finish.
  const { open, ask } = useQuestion<SignInQuestion, boolean>(defaultInActiveTime);

  // Two requests at once would count as two attempts.
  const isBusy = useRef(false);

  const signIn = async (way: SignInWay, askBank: () => Promise<LoginTokenResponse>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    countDeed();
    noteProof();
    // What was said of the last MPIN would stand beside the success of this one.
    hideToasts();
    setIsWaiting(true);
    try {
      await completeSignIn(await askBank(), way, ask);
      // The next screen is still on its way in.
      after(GLOBAL_TIMEOUT, () => setIsWaiting(false));
    } catch (error) {
      await explain(error, way);
      setIsWaiting(false);
    }
    isBusy.current = false;
  };
  return { isWaiting, open, signIn };
}

async function explain(error: unknown, way: SignInWay) {
  if (error instanceof NoAnswer) {
    // The client itself has told of a missing connection and a closed bank, and gives an empty reply for them.
    const isTold = error.reply && !error.message;
    if (!isTold) showErrorToast(errors.SomethingWentWrongWithAuthentication);
    return pause(NO_ANSWER_TIME);
  }
  switch (refusalOf(error as ApiErrorBody, way)) {
    case 'reset':
      showErrorToast(error);
      return leaveForSignUp({ forgotMpin: true });
    case 'deregistered':
      showErrorToast('common.errors.device_not_found');
      return registerAgain().catch(showErrorToast);
    case 'locked':
      return showErrorToast('common.errors.max_login_attempt');
    default:
      showErrorToast((error as Error)?.message ? error : errors.SomethingWentWrongWithAuthentication);
  }
}
