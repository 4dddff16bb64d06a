import { createContext, type ReactNode } from 'react';
import { minorRelation_Deposits, minorRelation_MF } from '../constants';
import type { Option } from '../types';
import { countryChoices, withValueAsId } from './optionRules';
import { useGetLocationData } from './useGetLocationData';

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
  const lists = useGetLocationData(isDepositFlow);
  const value: OptionContextValue = {
    ...countryChoices(lists.countryData),
    stateList: lists.stateData,
    maritalStatusList: withValueAsId(lists.maritalStatusData),
    genderList: lists.genderData,
    identificationList: lists.identificationTypeData,
    relation: lists.relationsData,
    minorRelation: isDepositFlow ? minorRelation_Deposits : minorRelation_MF,
    addressType: lists.addressTypeData,
    sourceOfFunds: lists.sourceFundsData,
    taxStatus: lists.taxStatusData,
    occupation: lists.occupationData,
    IncomeSlab: lists.incomeSlabData,
  };
  return <OptionContext.Provider value={value}>{children}</OptionContext.Provider>;
}
