import { fetchUnclassifiedGoal } from '#/bank/goals/api';
import type { GuestChoices, WayOn } from '#/bank/guest/types';
import { accountIdNotFound, getAccountID } from '#/core/account';
import { currentDeviceId } from '#/core/deviceRecord';
import { errors } from '#/core/errors';
import { getPreLogin } from '#/core/preLogin';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { resumeBasket } from './resumeBasket';
import { resumeFunds } from './resumeFunds';

/**
 * Carries what was chosen on this phone before the sign-in into the customer's account, and gives the screens that go
 * on with it. A choice that can't be carried over now is kept for the next sign-in; one that isn't there any more is
 * forgotten.
 */
export async function resumeChoices(): Promise<WayOn[]> {
  const { user, preLoginId, preLoginGoal, preLoginModel } = useStore.getState();
  const accountId = getAccountID(user);
  const isChosen = preLoginId || preLoginGoal || preLoginModel;
  // Whoever is still opening an account goes on with that first.
  if (!isChosen || accountId === accountIdNotFound) return [];

  const ways: WayOn[] = [];
  try {
    const goal = await fetchUnclassifiedGoal(accountId);
    const choices = await readChoices();
    if (!goal.id) throw new Error(errors.SomethingWentWrong);
    const account = { id: accountId, unclassifiedGoal: { ...goal, id: goal.id } };
    if (preLoginGoal || preLoginModel) {
      const way = await resumeBasket(choices, account).catch(showErrorToast);
      if (way) ways.push(way);
    }
    const way = preLoginId && (await resumeFunds(choices, account));
    if (way) ways.push(way);
  } catch (error) {
    // An ended session has its own words.
    if (!useStore.getState().user) return [];
    showErrorToast(preLoginId ? 'errors.SomethingWentWrongWhileAddingItemsInCart' : error);
  }
  return ways;
}

async function readChoices(): Promise<GuestChoices> {
  const deviceId = currentDeviceId();
  const records = deviceId ? await getPreLogin(deviceId) : undefined;
  if (!records) throw new Error(errors.SomethingWentWrong);
  return records[0]?.preLoginUser?.userData ?? {};
}
