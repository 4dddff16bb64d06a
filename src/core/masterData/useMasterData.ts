import { useTranslation } from 'react-i18next';
import { useApiQuery } from '../query/query';
import { array, type Parser } from '../schema';

function useMasterQuery<T>(path: string, parse: Parser<T>, params?: object, enabled?: boolean) {
  const { language } = useTranslation().i18n;
  const query = { key: `${path}/${language}`, path, params, enabled, staleTime: Number.POSITIVE_INFINITY };
  return useApiQuery(query, parse);
}

/** One of the bank's tables, in the app's language. It hardly ever changes, so a cached copy never becomes stale. */
export const useMasterData = <Entry>(
  path: string,
  entry: Parser<Entry>,
  params?: object,
  enabled?: boolean,
) => useMasterQuery(path, array(entry), params, enabled);

/** `useMasterData` for a single record. */
export const useMasterRecord = <T>(path: string, parse: Parser<T>) => useMasterQuery(path, parse);
