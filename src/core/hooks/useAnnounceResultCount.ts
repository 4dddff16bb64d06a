import { useTranslation } from 'react-i18next';
import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';
import { useDebouncedValue } from './useDebouncedValue';

/**
 * Makes a screen reader say how many results a search found, for screens that don't show the number. If there are none,
 * it says nothing, since the notice on the screen already does.
 */
export function useAnnounceResultCount(searched: string, count = 0) {
  const { t } = useTranslation();
  useAnnounceForAccessibility(
    useDebouncedValue(searched && count ? t('common.results_found', { count }) : undefined),
  );
}
