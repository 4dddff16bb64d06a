import type { Option } from '../types';
import {
  RELATIONSHIP_FLOW_TYPE,
  useCountries,
  useGetAddressType,
  useGetGender,
  useGetIdentificationType,
  useGetMeritalStatus,
  useGetOccupation,
  useGetRelations,
  useGetSourceFunds,
  useGetState,
  useGetTaxStatus,
  useIncomeSlab,
} from './optionLists';
import { sortedByName } from './optionRules';

/** All option lists, loaded in parallel. Each is empty until it has loaded. */
export function useGetLocationData(isDepositFlow = false) {
  const { deposits, mf } = RELATIONSHIP_FLOW_TYPE;
  const queries = {
    countryData: useCountries(),
    stateData: useGetState(),
    maritalStatusData: useGetMeritalStatus(),
    genderData: useGetGender(),
    identificationTypeData: useGetIdentificationType(),
    relationsData: useGetRelations(isDepositFlow ? deposits : mf),
    addressTypeData: useGetAddressType(),
    sourceFundsData: useGetSourceFunds(),
    taxStatusData: useGetTaxStatus(),
    occupationData: useGetOccupation(),
    incomeSlabData: useIncomeSlab(),
  };
  const lists = Object.fromEntries(
    Object.entries(queries).map(([name, { data = [] }]) => [name, data]),
  ) as Record<keyof typeof queries, Option[]>;
  const all = Object.values(queries);
  return {
    ...lists,
    countryData: sortedByName(lists.countryData),
    isLoading: all.some(({ isLoading }) => isLoading),
    isError: all.some(({ isError }) => isError),
  };
}
