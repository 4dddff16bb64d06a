import { useTranslation } from 'react-i18next';
import { useAnnounced } from '#/platform/useAnnounced';
import { useRested } from './useRested';

/** Has it read out how much a search has found, where the screen doesn't write it. That it found nothing is told there. */
export function useFoundCount(searched: string, count = 0) {
  const { t } = useTranslation();
  useAnnounced(useRested(searched && count ? t('common.results_found', { count }) : undefined));
}
