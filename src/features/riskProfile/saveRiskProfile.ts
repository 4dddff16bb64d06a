import { updateGuestRecord } from '#/bank/guest/guestRecord';
import { cacheService } from '#/core/cache';
import { storeKeys } from '#/core/cacheKeys';
import { ensureMade } from '#/core/http/ensureMade';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import type { RiskProfile } from '#/core/types';
import { getAccountID, hasAccount } from '#/core/user/account';
import { submitRiskAnswers, updateRiskProfile } from './api';
import type { RiskProfileAnswer } from './types';

/** Saves the customer's risk profile. A guest's profile is saved for this phone until they sign up. */
export async function saveRiskProfile(profile: RiskProfile, riskProfileAnswersList?: RiskProfileAnswer[]) {
  const { id, name } = profile;
  const { user, setRiskProfileTableID, setSavedRiskProfile } = useStore.getState();
  await cacheService.set(storeKeys.risk_profile, profile);
  if (hasAccount(user)) {
    // A profile that was chosen directly has no answers. This clears the old ones.
    if (!riskProfileAnswersList) submitRiskAnswers([], getAccountID(user));
    const isSaved = async () => (await refreshUser()).primaryAccounts?.at(-1)?.riskProfileId === id;
    await ensureMade(() => updateRiskProfile(getAccountID(user), id), isSaved);
    // Reloads the record, for screens that wait for the profile. They already have it in the store.
    refreshUser().catch(() => {});
  } else {
    const riskProfile = { id, name, riskProfileAnswersList };
    setRiskProfileTableID(await updateGuestRecord(choices => ({ ...choices, riskProfile })));
  }
  setSavedRiskProfile({ id, name });
}
