import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { Api } from '../http/Api';
import { bodyOf } from '../http/bodyOf';

/**
 * One of the bank's tables, in the app's language. It is read once a run; after a change of language the old
 * texts stay until the new ones are there.
 */
export function useMasterData<T>(path: string, params?: object) {
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [path, params, language],
    queryFn: async () => bodyOf(await Api.get<T>(path, { params })),
    staleTime: Number.POSITIVE_INFINITY,
    placeholderData: keepPreviousData,
  });
}
