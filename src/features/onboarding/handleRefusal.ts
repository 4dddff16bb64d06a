import { appUserStatusStages } from '#/core/constants';
import { errors } from '#/core/errors';
import { explanationOf, WRONG_STAGE } from '#/core/http/outcome';
import { getCurrentRoute } from '#/core/navigation/navigation';
import { number, object, required, string } from '#/core/schema';
import { refreshUser } from '#/core/session/customer';
import { isMpinPending, sessionState } from '#/core/session/state';
import { tellCustomer } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { onBoardingRedirectionStep } from './resumeOnboarding';
import { signInInstead } from './shared/goToSignIn';
import { statusAt } from './stages';

const RealStage = object({ appUserStatus: required(number), remarks: string });

/** The customer's real stage, if the bank has refused because of a wrong one. */
function realStage(error: unknown) {
  const { statusCode, message } = explanationOf(error);
  if (statusCode !== WRONG_STAGE) return undefined;
  try {
    return RealStage(JSON.parse(message ?? ''));
  } catch {
    return undefined;
  }
}

/**
 * Whether the bank sends a customer back to a step that they have already passed. `appUserStatusStages` has the order
 * of the steps, which isn't that of their codes. The open step is more reliable than the customer's record, which isn't
 * reloaded after each step.
 */
function isSentBack(real: number, known = 0) {
  return appUserStatusStages[real] <= appUserStatusStages[statusAt(getCurrentRoute()) ?? known];
}

/**
 * Handles a refusal during the sign-up. If the customer is at another stage, that stage opens, unless they have left
 * `screen`. Otherwise they see the bank's reason. If the bank sends them back to a stage that they have already passed,
 * they also see that something is wrong.
 */
export async function handleRefusal(error: unknown, screen: { isFocused(): boolean }) {
  const stage = realStage(error);
  const { user, deviceInfo, forgotMpin } = useStore.getState();
  // A customer who only resets their MPIN isn't at any stage of the sign-up.
  if (!stage || !user || forgotMpin) return tellCustomer(user?.id, () => showErrorToast(error));
  // Before the sign-in, the customer may have set an MPIN on another phone.
  const current = sessionState() === 'guest' ? await refreshUser().catch(() => undefined) : user;
  if (isMpinPending()) return signInInstead();
  if (!screen.isFocused()) return;
  if (!current) return showErrorToast(error);
  if (isSentBack(stage.appUserStatus, user.appUserStatus)) showErrorToast(errors.SomethingWentWrong);
  onBoardingRedirectionStep(stage.appUserStatus, { ...current, ...stage }, deviceInfo);
}
