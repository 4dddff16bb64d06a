import type { InvestmentParams } from '#/bank/funds/types';
import type { CreateGoalRequest } from '#/bank/goals/types';
import { getDeviceUniqueId } from '#/core/cache';
import { createQueue } from '#/core/createQueue';
import { currentDeviceId } from '#/core/device/deviceRecord';
import { errors } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { pushOnce, sameScreenCheck } from '#/core/navigation/navigation';
import { type Id, identifier, object, required } from '#/core/schema';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { getPreLogin } from '#/core/user/preLogin';
import type { GuestChoices } from './types';

const SavedChoice = object({ id: required(identifier) });

/** An empty object makes the bank delete the earlier choice. A choice that is left out stays. */
const DISCARDED = {} as never;

/** What a guest has chosen, and on which phone. */
export interface PreLoginRecord {
  deviceId: Id;
  uniqueId?: string | null;
  userData: GuestChoices;
}

export const savePreLogin = async (guest: PreLoginRecord) =>
  parseResponse(
    await customerApi.post(`UserManagement/PreLoginUser/${API_ENDPOINTS.savePreLoginData}`, guest),
    SavedChoice,
  );

/** Each save sends the whole record, so it has to wait for the one before it. */
const enqueue = createQueue();

/**
 * Changes what a guest has chosen on this phone, and returns the record's id. Nothing is saved while the earlier
 * choices can't be read, since they would be lost.
 */
export const updateGuestRecord = (change: (choices: GuestChoices) => GuestChoices): Promise<Id> =>
  enqueue(async () => {
    const deviceId = currentDeviceId();
    // A failed read is retried once.
    const records = deviceId && ((await getPreLogin(deviceId)) ?? (await getPreLogin(deviceId)));
    if (!records) throw new Error(errors.SomethingWentWrong);
    const uniqueId = await getDeviceUniqueId();
    const userData = change(records[0]?.preLoginUser.userData ?? {});
    return (await savePreLogin({ deviceId, uniqueId, userData })).id;
  });

/**
 * Saves the fund that a guest wants to buy, and the goal that it is for, then opens the sign-up. If they can't be saved,
 * the guest stays where they are. The goal's pictures aren't saved: the app has them. The request that creates the goal
 * is saved, since the guest may plan another one before they sign in.
 */
export async function saveFund(MFBuy: GuestChoices['MFBuy'], goal?: InvestmentParams['selectedGoal']) {
  const isSameScreen = sameScreenCheck();
  const selectedGoal = goal
    ? {
        ...goal,
        icon: undefined,
        discoverIcon: undefined,
        goalIconId: goal.goalCategoryId,
        request: useStore.getState().goalParamData as CreateGoalRequest | null,
      }
    : DISCARDED;
  try {
    const id = await updateGuestRecord(choices => ({ ...choices, MFBuy, selectedGoal }));
    useStore.setState({ preLoginId: id, isCasFlow: false });
    if (isSameScreen()) pushOnce('auth', { screen: 'signUp' });
  } catch (error) {
    showErrorToast(error);
  }
}

/** Removes the saved funds once they are in the cart, or the guest has chosen others. They must not come back later. */
export function clearSavedFunds() {
  updateGuestRecord(choices => ({ ...choices, MFBuy: DISCARDED, selectedGoal: DISCARDED })).catch(() => {});
}

/** Discards the funds that a guest chose before, when they start a new search. No sign-in will continue with them. */
export function clearGuestFunds() {
  if (useStore.getState().user) return;
  useStore.setState({ preLoginId: null });
  clearSavedFunds();
}
