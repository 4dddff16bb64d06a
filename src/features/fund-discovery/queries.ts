import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { getNFOData, type NfoSearch } from './api';

/** The new fund offers that match a search, in the app's language. */
export function useFetchNFOData(search: NfoSearch) {
  const { language } = useTranslation().i18n;
  const { data: fetchNFOData, ...status } = useQuery({
    queryKey: ['InstrumentsReporting/searchForReporting', language, search],
    queryFn: () => getNFOData(search),
  });
  return { fetchNFOData, ...status };
}
