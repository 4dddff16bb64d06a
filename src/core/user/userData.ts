import { refreshUser } from '../session/customer';
import { sameUserCheck } from '../session/sameUserCheck';
import { type StoreState, useStore } from '../store';
import type { AppUser, RiskProfile } from '../types';
import { hasAccount } from './account';
import { getPreLogin } from './preLogin';

const NO_PROFILE: RiskProfile = { id: 0, name: '' };

/**
 * Reloads the customer's record and risk profile, and fails if the bank doesn't answer. For a customer without an
 * account, reads the profile that was chosen on this phone.
 */
export async function updateUserData() {
  const { user, deviceInfo } = useStore.getState();
  if (user && hasAccount(user)) return refreshCustomer();
  const [record] = (await getPreLogin(deviceInfo?.id)) ?? [];
  // By now another customer may be signed in.
  const isSame = useStore.getState().user?.id === user?.id;
  if (record && isSame) saveRiskProfile(record.preLoginUser.userData?.riskProfile);
}

async function refreshCustomer() {
  const isSameUser = sameUserCheck();
  try {
    saveRiskProfileOf(await refreshUser());
  } catch (error) {
    if (isSameUser()) throw error;
  }
}

/**
 * Saves the risk profile of the customer's investment account. Until the bank's list of profiles has loaded, it is
 * unknown: what a guest had chosen on this phone isn't the customer's.
 */
export function saveRiskProfileOf(user: AppUser) {
  const { profiles, setSavedRiskProfile } = useStore.getState();
  const id = user.primaryAccounts?.at(-1)?.riskProfileId;
  if (profiles.length) saveRiskProfile(profiles.find(profile => profile.id === id));
  else setSavedRiskProfile(null);
}

/** The id of the customer's risk profile. Until the bank's list of profiles has loaded, only their account shows it. */
export const riskProfileIdOf = ({ savedRiskProfile, user }: StoreState) =>
  savedRiskProfile ? savedRiskProfile.id : user?.primaryAccounts?.at(-1)?.riskProfileId;

/** Saves a profile with its name in the app's language. */
function saveRiskProfile(chosen?: RiskProfile) {
  const { profiles, setSavedRiskProfile } = useStore.getState();
  const translated = profiles.find(({ id }) => id === chosen?.id);
  setSavedRiskProfile(translated ?? (chosen?.id ? chosen : NO_PROFILE));
}
