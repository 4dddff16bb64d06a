import { errors } from '../errors';
import { useStore } from '../store';
import type { AppUser } from '../types';
import { clearCustomerData } from './removal';
import { fetchUserDetailsByToken } from './session';

/** Stores the customer who has signed in. If another one was there, all of their data is removed first. */
export function setSignedInUser(user: AppUser) {
  const before = useStore.getState().user;
  if (before && before.id !== user.id) clearCustomerData();
  useStore.getState().setUser(user);
}

let latestRead: Promise<AppUser>;

/**
 * Reloads the customer's record. Fails if they have signed out meanwhile: a late answer must not sign them in again.
 * Nor may it undo what they have changed since (a race), so each caller gets the answer to the latest read.
 */
export function refreshUser(): Promise<AppUser> {
  const read: Promise<AppUser> = fetchUserDetailsByToken().then(fresh => {
    const { user, setUser } = useStore.getState();
    if (user?.id !== fresh.id) throw new Error(errors.SessionExpiredError);
    if (read !== latestRead) return latestRead;
    setUser(fresh);
    return fresh;
  });
  latestRead = read;
  return read;
}
