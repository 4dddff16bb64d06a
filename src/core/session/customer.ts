import { useStore } from '../store';
import type { AppUser } from '../types';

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
