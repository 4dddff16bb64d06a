import { API_ENDPOINTS } from '../endpoints';
import { Api } from '../http/Api';
import { listOf } from '../http/bodyOf';
import type { BusinessDay, FundHouse, GlobalOptions, GoalCategory, RiskProfile } from '../types';
import { useMasterData, useMasterRecord } from './useMasterData';

const riskProfilesPath = `MasterData/RiskProfile/${API_ENDPOINTS.fetchRiskProfiles}`;

/** The fund houses. */
export const useServiceProvider = () =>
  useMasterData<FundHouse>(`MasterData/ServiceProvider/${API_ENDPOINTS.fetchServiceProviders}`);

export const useInstrumentCategory = () =>
  useMasterData<{ id: number; name: string }>(
    `MasterData/InstrumentCategory/${API_ENDPOINTS.fetchInstrumentCategories}`,
  );

export const useFetchGlobalOption = () =>
  useMasterRecord<GlobalOptions>(`MasterData/Meta/${API_ENDPOINTS.fetchGlobalOptions}`);

export const useRiskProfiles = () => useMasterData<RiskProfile>(riskProfilesPath);

export const fetchRiskProfiles = async () => listOf(await Api.get<RiskProfile[]>(riskProfilesPath));

export const useGoalPlanList = () =>
  useMasterData<GoalCategory>(`MasterData/GoalCategory/${API_ENDPOINTS.fetchGoalCategories}`);

export const useBusinessCalendar = () =>
  useMasterData<BusinessDay>(`MasterData/BusinessCalendar/${API_ENDPOINTS.fetchBusinessCalendar}`);
