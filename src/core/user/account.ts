import { useStore } from '../store';
import type { AppUser, GlobalOptions } from '../types';

/** The bank's ids for its kinds of products. */
export const PRODUCT = { deposits: 3, demat: 4, mutualFunds: 5 } as const;

/** Stands in a path for the id of a missing account. The HTTP client never sends such a call. */
export const accountIdNotFound = 'accountIdNotFound';

export type AccountId = number | typeof accountIdNotFound;

/** The account that the customer invests with. */
export const getAccountID = (user?: AppUser | null): AccountId =>
  user?.primaryAccounts?.at(-1)?.id || accountIdNotFound;

export const useAccountId = () => useStore(state => getAccountID(state.user));

export const currentAccountId = () => getAccountID(useStore.getState().user);

export const hasAccount = (user?: AppUser | null) => getAccountID(user) !== accountIdNotFound;

/** Undefined until the code tables have loaded, so that nobody is told too early that their account isn't open. */
function isRegistered(user?: AppUser | null, options?: GlobalOptions | null) {
  const registered = options?.APPUSERSTATUS?.userRegistered?.value;
  return user?.id && registered ? user.appUserStatus === registered : undefined;
}

/** Whether the customer has completed all steps of opening an account. */
export const checkUserOnboarded = (user?: AppUser | null, options = useStore.getState().globalOptionData) =>
  isRegistered(user, options) === true;

/** Whether the customer still has steps to complete. */
export const isOpeningAccount = (user: AppUser | null, options: GlobalOptions | null) =>
  isRegistered(user, options) === false;

/** Whether the customer can complete these steps in the app. Advisory customers can't. */
export const canResumeOnboarding = (user: AppUser | null, options: GlobalOptions | null) =>
  isOpeningAccount(user, options) &&
  (user?.appUserStatus ?? 0) !== options?.APPUSERSTATUS?.advisoryUser?.value;
