import { useTranslation } from 'react-i18next';
import { useApiQuery } from '../query';

/** One of the bank's tables, in the app's language. It is read once a run. */
export function useMasterData<T>(path: string, params?: object) {
  const { language } = useTranslation().i18n;
  return useApiQuery<T>({ key: `${path}/${language}`, path, params, staleTime: Number.POSITIVE_INFINITY });
}
