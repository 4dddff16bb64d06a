import { errors } from '#/core/errors';
import type { ApiErrorBody } from '#/core/http/outcome';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { onBoardingRedirectionStep } from './resumeOnboarding';

const WRONG_STAGE = 484;

/** The stage that the customer is really at, when that is why the bank refused. */
function realStage({
  statusCode,
  message,
}: ApiErrorBody): { appUserStatus: number; remarks?: string } | null {
  if (statusCode !== WRONG_STAGE) return null;
  try {
    const stage = JSON.parse(message ?? '');
    return typeof stage?.appUserStatus === 'number' ? stage : null;
  } catch {
    return null;
  }
}

/**
 * What a step of opening an account does when the bank refuses it: a customer who is at another stage is taken there,
 * unless they have left the step's `screen` meanwhile, and anybody else is told the bank's reason. Whoever gets no
 * further by it hears that something is wrong.
 */
export function handleRefusal(error: unknown, screen: { isFocused(): boolean }) {
  const refusal = (error ?? {}) as ApiErrorBody;
  const stage = realStage(refusal);
  const { user, deviceInfo } = useStore.getState();
  if (stage && user) {
    if (screen.isFocused()) {
      if (stage.appUserStatus <= (user.appUserStatus ?? 0)) showErrorToast(errors.SomethingWentWrong);
      onBoardingRedirectionStep(stage.appUserStatus, { ...user, ...stage }, deviceInfo);
    }
    return;
  }
  // The words of a wrong stage are a record for the app.
  showErrorToast(refusal.statusCode === WRONG_STAGE ? errors.SomethingWentWrong : error);
}
