import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';

/** Shown in place of a web page, or of its outcome, that couldn't be loaded. */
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
