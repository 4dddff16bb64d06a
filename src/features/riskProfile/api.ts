import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, parseResponse } from '#/core/http/parseResponse';
import { object, required } from '#/core/schema';
import { RiskProfile } from '#/core/types';
import type { AccountId } from '#/core/user/account';
import type { RiskProfileAnswer } from './types';

const Evaluation = object({ riskProfile: required(RiskProfile) });

/** The risk profile that follows from the answers. */
export async function calculateRiskProfile(answers: RiskProfileAnswer[]) {
  const path = `MasterData/RiskProfile/${API_ENDPOINTS.calculateRiskProfile}`;
  return parseResponse(await customerApi.post(path, answers), Evaluation).riskProfile;
}

/** Saves a copy of the answers with the account. It doesn't matter if that fails. */
export function submitRiskAnswers(answers: RiskProfileAnswer[], accountId: AccountId) {
  const path = `UserManagement/Account/${accountId}/${API_ENDPOINTS.submitRiskProfileAnswers}`;
  customerApi.post(path, answers).catch(() => {});
}

export async function updateRiskProfile(accountId: AccountId, riskProfileId: number) {
  const path = `UserManagement/Account/${accountId}/${API_ENDPOINTS.updateRiskProfileByAccountId}`;
  expectDone(await customerApi.put(path, { riskProfileId }));
}
