import { API_ENDPOINTS } from '#/core/endpoints';
import { useRiskProfiles } from '#/core/masterData/tables';
import { useMasterRecord } from '#/core/masterData/useMasterData';
import { filled, list } from '#/core/records';
import { RiskProfile } from '#/core/types';
import { RiskProfileQuestion } from './types';

/** As many as have a place on the slider. */
const MOST_PROFILES = 5;

/** The profiles to choose from, the most careful first. */
export function useOfferedProfiles() {
  const { data, ...load } = useRiskProfiles();
  return { profiles: data?.slice(0, MOST_PROFILES), load };
}

export const useRiskQuestions = () =>
  useMasterRecord(
    `MasterData/RiskProfileQuestion/${API_ENDPOINTS.fetchRiskProfileQuestions}`,
    filled(list(RiskProfileQuestion)),
  );

export const useRiskProfile = (id: number) =>
  useMasterRecord(`MasterData/${API_ENDPOINTS.RiskProfile}/${id}`, RiskProfile);
