import { updateGuestRecord } from '#/bank/guest/guestRecord';
import { getAccountID, hasAccount } from '#/core/account';
import { cacheService } from '#/core/cache';
import { storeKeys } from '#/core/cacheKeys';
import { onceRenewed } from '#/core/http/onceRenewed';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import type { RiskProfile } from '#/core/types';
import { submitRiskAnswers, updateRiskProfile } from './api';
import type { RiskProfileAnswer } from './types';

/** Makes this the profile that the customer invests by. A guest's waits on this phone for the sign-up. */
export async function saveRiskProfile(profile: RiskProfile, riskProfileAnswersList?: RiskProfileAnswer[]) {
  const { id, name } = profile;
  const { user, setRiskProfileTableID, setSavedRiskProfile } = useStore.getState();
  await cacheService.set(storeKeys.risk_profile, profile);
  if (hasAccount(user)) {
    // Chosen by hand, it follows from no answers.
    if (!riskProfileAnswersList) submitRiskAnswers([], getAccountID(user));
    await onceRenewed(() => updateRiskProfile(getAccountID(user), id));
    // The screens that wait for the profile find it in the store at once.
    refreshUser().catch(() => {});
  } else {
    const riskProfile = { id, name, riskProfileAnswersList };
    setRiskProfileTableID(await updateGuestRecord(choices => ({ ...choices, riskProfile })));
  }
  setSavedRiskProfile({ id, name });
}
