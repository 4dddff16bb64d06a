import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import { NoDeposit } from '#/icons';

export function NoDepositScreen({ goToDeposit }: { goToDeposit: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorView
      icon={<NoDeposit />}
      title={t('dashboard.looks_like_you_don_t_have_any_deposits')}
      size="large"
      label={t('common.start_deposit')}
      onPress={goToDeposit}
    />
  );
}
