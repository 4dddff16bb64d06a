import { useStore } from './store';
import type { AppUser, GlobalOptions } from './types';

/** The bank's numbers for what it offers. */
export const PRODUCT = { deposits: 3, demat: 4, mutualFunds: 5 } as const;

/** Stands for the account of a customer who has none. The HTTP client sends no call whose path holds it. */
export const accountIdNotFound = 'accountIdNotFound';

export type AccountId = number | typeof accountIdNotFound;

/** The account that the customer invests with. */
export const getAccountID = (user?: AppUser | null): AccountId =>
  user?.primaryAccounts?.at(-1)?.id || accountIdNotFound;

export const useAccountId = () => useStore(state => getAccountID(state.user));

export const currentAccountId = () => getAccountID(useStore.getState().user);

export const hasAccount = (user?: AppUser | null) => getAccountID(user) !== accountIdNotFound;

/** Undefined until the bank's code tables are there: nobody is told that their account isn't open before. */
function isRegistered(user?: AppUser | null, options?: GlobalOptions | null) {
  const registered = options?.APPUSERSTATUS?.userRegistered?.value;
  return user?.id && registered ? user.appUserStatus === registered : undefined;
}

/** Whether the customer has been through all steps of opening an account. */
export const checkUserOnboarded = (user?: AppUser | null, options = useStore.getState().globalOptionData) =>
  isRegistered(user, options) === true;

/** Whether steps are left. */
export const isOpeningAccount = (user: AppUser | null, options: GlobalOptions | null) =>
  isRegistered(user, options) === false;
