import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';

/** Stands where a page of the web, or its outcome, couldn't be had. */
export function PageFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorView
      title={t('account_postlogin.oh_no_somethings_went_wrong')}
      label={t('account_postlogin.try_again')}
      onPress={onRetry}
    />
  );
}
