import { errors } from '../errors';
import { useStore } from '../store';
import type { AppUser } from '../types';
import { fetchUserDetailsByToken } from './session';

/** What the store keeps between two sign-ins of the same customer. */
const OF_ONE_CUSTOMER = {
  savedRiskProfile: null,
  marketValue: null,
  isTransactionPresent: false,
  cartData: null,
  cartListData: [],
  cartItemsData: null,
  editCartData: null,
  transactionApiData: null,
};

let lastCustomer: number | undefined;

/** Takes in who has signed in. Nobody finds a trace of the customer before them. */
export function welcome(user: AppUser) {
  const isAnother = lastCustomer !== undefined && lastCustomer !== user.id;
  lastCustomer = user.id;
  useStore.setState({ ...(isAnother && OF_ONE_CUSTOMER), user });
}

/** Brings the customer's record up to date. A late answer fails: it must not bring back a customer who has left. */
export async function refreshUser(): Promise<AppUser> {
  const fresh = await fetchUserDetailsByToken();
  const { user, setUser } = useStore.getState();
  if (user?.id !== fresh.id) throw new Error(errors.SessionExpiredError);
  setUser(fresh);
  return fresh;
}
