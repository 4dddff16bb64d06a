import { createContext, type ReactNode } from 'react';
import { minorRelation_Deposits, minorRelation_MF } from '../constants';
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
import { countryChoices, withValueAsId } from './optionRules';

const LISTS = [
  'countryList',
  'otherCountryList',
  'stateList',
  'maritalStatusList',
  'genderList',
  'identificationList',
  'relation',
  'minorRelation',
  'addressType',
  'sourceOfFunds',
  'taxStatus',
  'occupation',
  'IncomeSlab',
] as const;

export type OptionContextValue = Record<(typeof LISTS)[number], Option[]>;

/** The lists that a journey's forms choose from. */
export const OptionContext = createContext(
  Object.fromEntries(LISTS.map(list => [list, [] as Option[]])) as OptionContextValue,
);

interface OptionContextProviderProps {
  isDepositFlow?: boolean;
  children: ReactNode;
}

/** Loads all lists side by side; each is empty until it is there. */
export function OptionContextProvider({ isDepositFlow = false, children }: OptionContextProviderProps) {
  const { deposits, mf } = RELATIONSHIP_FLOW_TYPE;
  const value: OptionContextValue = {
    ...countryChoices(useCountries().data ?? []),
    stateList: useGetState().data ?? [],
    maritalStatusList: withValueAsId(useGetMeritalStatus().data ?? []),
    genderList: useGetGender().data ?? [],
    identificationList: useGetIdentificationType().data ?? [],
    relation: useGetRelations(isDepositFlow ? deposits : mf).data ?? [],
    minorRelation: isDepositFlow ? minorRelation_Deposits : minorRelation_MF,
    addressType: useGetAddressType().data ?? [],
    sourceOfFunds: useGetSourceFunds().data ?? [],
    taxStatus: useGetTaxStatus().data ?? [],
    occupation: useGetOccupation().data ?? [],
    IncomeSlab: useIncomeSlab().data ?? [],
  };
  return <OptionContext.Provider value={value}>{children}</OptionContext.Provider>;
}
