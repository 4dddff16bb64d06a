import { fetchUnclassifiedGoal } from '#/bank/goals/api';
import { GuestChoices, type ResumePoint } from '#/bank/guest/types';
import { currentDeviceId } from '#/core/device/deviceRecord';
import { errors } from '#/core/errors';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { accountIdNotFound, getAccountID } from '#/core/user/account';
import { getPreLogin } from '#/core/user/preLogin';
import { resumeBasket } from './resumeBasket';
import { resumeFunds } from './resumeFunds';

/**
 * After a sign-in, moves a guest's choices into the customer's account. Returns the screens that continue with them. If
 * that fails, a choice is kept for the next sign-in. If it no longer exists, it is forgotten.
 */
export async function resumeChoices(): Promise<ResumePoint[]> {
  const { user, preLoginId, preLoginGoal, preLoginModel } = useStore.getState();
  const accountId = getAccountID(user);
  const isChosen = preLoginId || preLoginGoal || preLoginModel;
  // Customers who are still opening an account have to complete that first.
  if (!isChosen || accountId === accountIdNotFound) return [];

  const resumePoints: ResumePoint[] = [];
  try {
    const goal = await fetchUnclassifiedGoal(accountId);
    const choices = await readChoices();
    if (!goal.id) throw new Error(errors.SomethingWentWrong);
    const account = { id: accountId, unclassifiedGoal: { ...goal, id: goal.id } };
    if (preLoginGoal || preLoginModel) {
      const resumePoint = await resumeBasket(choices, account).catch(showErrorToast);
      if (resumePoint) resumePoints.push(resumePoint);
    }
    const resumePoint = preLoginId && (await resumeFunds(choices, account));
    if (resumePoint) resumePoints.push(resumePoint);
  } catch (error) {
    // If the session has ended, the customer has been told already.
    if (!useStore.getState().user) return [];
    showErrorToast(preLoginId ? 'errors.SomethingWentWrongWhileAddingItemsInCart' : error);
  }
  return resumePoints;
}

async function readChoices(): Promise<GuestChoices> {
  const deviceId = currentDeviceId();
  const records = deviceId ? await getPreLogin(deviceId) : undefined;
  if (!records) throw new Error(errors.SomethingWentWrong);
  return GuestChoices(records[0]?.preLoginUser?.userData) ?? {};
}
