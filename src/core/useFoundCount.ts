import { useTranslation } from 'react-i18next';
import { useAnnounced } from '#/platform/useAnnounced';
import { useRested } from './useRested';

/**
 * Has a screen reader say how many results a search found, for screens that don't show the number. Nothing is said for
 * no results: the notice on the screen says it.
 */
export function useFoundCount(searched: string, count = 0) {
  const { t } = useTranslation();
  useAnnounced(useRested(searched && count ? t('common.results_found', { count }) : undefined));
}
