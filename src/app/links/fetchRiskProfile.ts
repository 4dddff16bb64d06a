import { withTimeout } from '#/core/clock';
import { currentDeviceId } from '#/core/device/deviceRecord';
import { fetchRiskProfiles } from '#/core/masterData/tables';
import { fetchUserDetailsByToken } from '#/core/session/session';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { RiskProfile } from '#/core/types';
import { hasAccount } from '#/core/user/account';
import { getPreLogin } from '#/core/user/preLogin';

/** The risk profile of the customer's account. Without an account, the one that was chosen on this phone. */
export async function GetRiskProfile(): Promise<RiskProfile | undefined> {
  const { user, profiles } = useStore.getState();
  if (!hasAccount(user)) {
    const [record] = (await getPreLogin(currentDeviceId())) ?? [];
    return record?.preLoginUser.userData?.riskProfile;
  }
  const all = profiles.length ? profiles : await fetchRiskProfiles();
  const customer = await fetchUserDetailsByToken().catch(showErrorToast);
  return all.find(({ id }) => id === customer?.primaryAccounts?.at(-1)?.riskProfileId);
}

/** The profile's name, for the questionnaire. Undefined when there is none, or when it can't be read. */
export const fetchRiskProfile = async () =>
  (await withTimeout(GetRiskProfile()).catch(() => undefined))?.name;
