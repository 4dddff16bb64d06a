import { createContext, useContext } from 'react';
import { API_ENDPOINTS } from '../http/endpoints';
import { Option } from '../types';
import { withPlainNames } from './optionRules';
import { useMasterData } from './useMasterData';

/** The bank has different lists of relationships for nominees of deposits and of mutual funds. */
export const RELATIONSHIP_FLOW_TYPE = { deposits: 1, mf: 2 } as const;

const active = { filter: { where: { isActive: true } } };

/** False in a journey that rarely needs the lists, until its first form opens. */
export const AreListsWantedContext = createContext(true);

const useOptions = (table: string, endpoint: keyof typeof API_ENDPOINTS, params?: object) =>
  useMasterData(
    `/MasterData/${table}/${API_ENDPOINTS[endpoint]}`,
    Option,
    params,
    useContext(AreListsWantedContext),
  );

export const useCountries = () => useOptions('Country', 'fetchCountries');

/** Only the countries whose names contain nothing but plain letters. */
export function useGetCountry() {
  const countries = useCountries();
  return { ...countries, data: countries.data && withPlainNames(countries.data) };
}

export const useGetState = () => useOptions('State', 'fetchStates');
export const useGetMeritalStatus = () =>
  useOptions('Meta/fetchGlobalOptionsForIdentifier', 'MARITALSTATUS', active);
export const useGetGender = () => useOptions('Meta/fetchGlobalOptionsForIdentifier', 'GENDER', active);
export const useGetIdentificationType = () => useOptions('IdentificationType', 'fetchIdentificationTypes');
/** Without a type, the relationships for both. */
export const useGetRelations = (type?: number) =>
  useOptions('Relationship', 'fetchRelationships', type ? { type } : undefined);
export const useGetAddressType = () => useOptions('AddressType', 'fetchAddressTypes');
export const useGetSourceFunds = () => useOptions('WealthSource', 'fetchWealthSources');
export const useGetTaxStatus = () => useOptions('InvestorType', 'fetchInvestorTypes');
export const useGetOccupation = () => useOptions('Occupation', 'fetchOccupations');
export const useIncomeSlab = () => useOptions('IncomeSlab', 'fetchIncomeSlabs');
