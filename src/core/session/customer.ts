import { errors } from '../errors';
import { onceRenewed } from '../http/onceRenewed';
import { useStore } from '../store';
import type { AppUser } from '../types';
import { forgetCustomer } from './removal';
import { fetchUserDetailsByToken } from './session';

/** Takes in who has signed in. Nobody finds a trace of the customer before them. */
export function welcome(user: AppUser) {
  const before = useStore.getState().user;
  if (before && before.id !== user.id) forgetCustomer();
  useStore.getState().setUser(user);
}

/** Brings the customer's record up to date. A late answer fails: it must not bring back a customer who has left. */
export async function refreshUser(): Promise<AppUser> {
  const fresh = await onceRenewed(fetchUserDetailsByToken);
  const { user, setUser } = useStore.getState();
  if (user?.id !== fresh.id) throw new Error(errors.SessionExpiredError);
  setUser(fresh);
  return fresh;
}
