import { createContext, type ReactNode, useContext, useState } from 'react';
import { minorRelation_Deposits, minorRelation_MF } from '../constants';
import { useOnMount } from '../hooks/useOnMount';
import type { Option } from '../types';
import { AreListsWantedContext } from './optionLists';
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

/** The option lists of a journey's forms, and a function that starts to load them. */
const OptionContext = createContext({
  lists: Object.fromEntries(LISTS.map(list => [list, [] as Option[]])) as OptionContextValue,
  requestLists: () => {},
});

/** The option lists, for a form. Each is empty until it has loaded. */
export function useOptionLists() {
  const { lists, requestLists } = useContext(OptionContext);
  useOnMount(requestLists);
  return lists;
}

interface OptionContextProviderProps {
  isDepositFlow?: boolean;
  /** Loads the lists only when the first form opens. For journeys that rarely need them. */
  isLazy?: boolean;
  children: ReactNode;
}

/** Loads all option lists in parallel. */
export function OptionContextProvider({ isLazy = false, ...journey }: OptionContextProviderProps) {
  const [isRequested, setIsRequested] = useState(!isLazy);
  return (
    <AreListsWantedContext.Provider value={isRequested}>
      <Lists {...journey} requestLists={() => setIsRequested(true)} />
    </AreListsWantedContext.Provider>
  );
}

interface ListsProps extends Omit<OptionContextProviderProps, 'isLazy'> {
  requestLists: () => void;
}

function Lists({ isDepositFlow = false, children, requestLists }: ListsProps) {
  const data = useGetLocationData(isDepositFlow);
  const lists: OptionContextValue = {
    ...countryChoices(data.countryData),
    stateList: data.stateData,
    maritalStatusList: withValueAsId(data.maritalStatusData),
    genderList: data.genderData,
    identificationList: data.identificationTypeData,
    relation: data.relationsData,
    minorRelation: isDepositFlow ? minorRelation_Deposits : minorRelation_MF,
    addressType: data.addressTypeData,
    sourceOfFunds: data.sourceFundsData,
    taxStatus: data.taxStatusData,
    occupation: data.occupationData,
    IncomeSlab: data.incomeSlabData,
  };
  return <OptionContext.Provider value={{ lists, requestLists }}>{children}</OptionContext.Provider>;
}
