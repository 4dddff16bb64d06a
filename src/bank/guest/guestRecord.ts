import type { InvestmentParams } from '#/bank/funds/types';
import { phoneId } from '#/core/cache';
import { currentDeviceId } from '#/core/deviceRecord';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { getCurrentRoute, navigate } from '#/core/navigation';
import { getPreLogin } from '#/core/preLogin';
import { needed, number, record } from '#/core/records';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { GuestChoices } from './types';

const SavedChoice = record({ id: needed(number) });

/** A choice that isn't left out, but empty: the bank is to forget it. */
const GIVEN_UP = {} as never;

/** What a guest chose, and on which phone. */
export interface PreLoginRecord {
  deviceId: number;
  uniqueId?: string | null;
  userData: GuestChoices;
}

export const savePreLogin = async (guest: PreLoginRecord) =>
  bodyOf(await Api.post(`UserManagement/PreLoginUser/${API_ENDPOINTS.savePreLoginData}`, guest), SavedChoice);

/** Each save sends the whole record, so the next change waits for it. */
let lastSave: Promise<unknown> = Promise.resolve();

/**
 * Changes what was chosen on this phone before anybody signed in, and gives the record's id. Nothing is saved while the
 * earlier choices can't be read: they would be lost.
 */
export function updateGuestRecord(change: (choices: GuestChoices) => GuestChoices): Promise<number> {
  const save = lastSave.then(() => saveChange(change));
  lastSave = save.catch(() => {});
  return save;
}

async function saveChange(change: (choices: GuestChoices) => GuestChoices) {
  const deviceId = currentDeviceId();
  const records = deviceId && ((await getPreLogin(deviceId)) ?? (await getPreLogin(deviceId)));
  if (!records) throw new Error(errors.SomethingWentWrong);
  const uniqueId = await phoneId();
  const userData = change(records[0]?.preLoginUser.userData ?? {});
  return (await savePreLogin({ deviceId, uniqueId, userData })).id;
}

/** Keeps what a guest wants to buy, and lets them sign up. A choice that can't be kept leaves them where they are. */
export async function keepForSignUp(choice: GuestChoices) {
  const place = getCurrentRoute();
  try {
    const id = await updateGuestRecord(choices => ({ ...choices, ...choice }));
    useStore.setState({ preLoginId: id, isCasFlow: false });
    if (getCurrentRoute() === place) navigate('auth', { screen: 'signUp' });
  } catch (error) {
    showErrorToast(error);
  }
}

/** The same for a fund of the list, with the goal that it is for. The goal's pictures are the app's own. */
export const keepFund = (MFBuy: GuestChoices['MFBuy'], goal: InvestmentParams['selectedGoal']) =>
  keepForSignUp({
    MFBuy,
    selectedGoal: goal
      ? { ...goal, icon: undefined, discoverIcon: undefined, goalIconId: goal.goalCategoryId }
      : GIVEN_UP,
  });

/** Funds that are in the cart, or given up for others: they must not come back with what is chosen later. */
export function forgetFunds() {
  updateGuestRecord(choices => ({ ...choices, MFBuy: GIVEN_UP, selectedGoal: GIVEN_UP })).catch(() => {});
}

/** A guest who looks for funds anew gives up those that they chose before: no sign-in goes on with them. */
export function forgetGuestFunds() {
  if (useStore.getState().user) return;
  useStore.setState({ preLoginId: null });
  forgetFunds();
}
