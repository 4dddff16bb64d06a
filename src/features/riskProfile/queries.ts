import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useRiskProfiles } from '#/core/masterData/tables';
import { useMasterRecord } from '#/core/masterData/useMasterData';
import { array, nonEmpty } from '#/core/schema';
import { RiskProfile } from '#/core/types';
import { RiskProfileQuestion } from './types';

/** The slider has room for this many. */
const MAX_PROFILES = 5;

/** The risk profiles to choose from. The most cautious comes first. */
export function useOfferedProfiles() {
  const { data, ...load } = useRiskProfiles();
  return { profiles: data?.slice(0, MAX_PROFILES), load };
}

export const useRiskQuestions = () =>
  useMasterRecord(
    `MasterData/RiskProfileQuestion/${API_ENDPOINTS.fetchRiskProfileQuestions}`,
    nonEmpty(array(RiskProfileQuestion)),
  );

export const useRiskProfile = (id: number) =>
  useMasterRecord(`MasterData/${API_ENDPOINTS.RiskProfile}/${id}`, RiskProfile);
