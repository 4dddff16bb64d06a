import { useToday } from '../dates/useToday';
import { customerApi } from '../http/customerApi';
import { API_ENDPOINTS, globalOptionsPath } from '../http/endpoints';
import { parseResponse } from '../http/parseResponse';
import { useApiQuery } from '../query/query';
import { array } from '../schema';
import {
  BusinessDay,
  FundHouse,
  GlobalOptions,
  GoalCategory,
  InstrumentCategory,
  RiskProfile,
} from '../types';
import { useMasterData, useMasterRecord } from './useMasterData';

const riskProfilesPath = `MasterData/RiskProfile/${API_ENDPOINTS.fetchRiskProfiles}`;

/** The fund houses. */
export const useServiceProvider = () =>
  useMasterData(`MasterData/ServiceProvider/${API_ENDPOINTS.fetchServiceProviders}`, FundHouse);

export const useInstrumentCategory = () =>
  useMasterData(
    `MasterData/InstrumentCategory/${API_ENDPOINTS.fetchInstrumentCategories}`,
    InstrumentCategory,
  );

export const useFetchGlobalOption = () => useMasterRecord(globalOptionsPath, GlobalOptions);

export const useRiskProfiles = () => useMasterData(riskProfilesPath, RiskProfile);

export const fetchRiskProfiles = async () =>
  parseResponse(await customerApi.get(riskProfilesPath), array(RiskProfile));

export const useGoalPlanList = () =>
  useMasterData(`MasterData/GoalCategory/${API_ENDPOINTS.fetchGoalCategories}`, GoalCategory);

/** Reloaded every day: unlike the other tables it only covers a limited period, and the app may run for weeks. */
export function useBusinessCalendar() {
  const path = `MasterData/BusinessCalendar/${API_ENDPOINTS.fetchBusinessCalendar}`;
  const key = `${path}/${useToday()}`;
  return useApiQuery({ key, path, staleTime: Number.POSITIVE_INFINITY }, array(BusinessDay));
}
