import { useTranslation } from 'react-i18next';
import { bodyOf, listOf, type Settled } from '../http/bodyOf';
import { useApiQuery } from '../query';

function useOnceARun<T>(path: string, read: (reply: Settled<T>) => T, params?: object) {
  const { language } = useTranslation().i18n;
  const query = { key: `${path}/${language}`, path, params, staleTime: Number.POSITIVE_INFINITY };
  return useApiQuery<T>(query, read);
}

/** One of the bank's tables, in the app's language. It is read once a run. */
export const useMasterData = <Entry>(path: string, params?: object) =>
  useOnceARun<Entry[]>(path, listOf, params);

/** As `useMasterData`, for what is one record. */
export const useMasterRecord = <T>(path: string) => useOnceARun<T>(path, bodyOf);
