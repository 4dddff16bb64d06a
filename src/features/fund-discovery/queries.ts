import { useTranslation } from 'react-i18next';
import { useApiQuery } from '#/core/query';
import { type NfoSearch, Offers, offersQuery } from './api';

/** The new fund offers that match a search, in the app's language. */
export function useFetchNFOData(search: NfoSearch) {
  const { language } = useTranslation().i18n;
  const query = { key: `InstrumentsReporting/searchForReporting/${language}`, ...offersQuery(search) };
  const { data: fetchNFOData, ...status } = useApiQuery(query, Offers);
  return { fetchNFOData, ...status };
}
