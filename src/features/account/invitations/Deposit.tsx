import { useTranslation } from 'react-i18next';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import ErrorView from '#/components/global/notices/ErrorView';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { NoDeposit } from '#/icons';
import { useSignUp } from './useSignUp';

/** What a guest sees in place of deposits. */
export function Deposit() {
  const { t } = useTranslation();
  const signUp = useSignUp(analyticsKeys.pages.Holdings_Deposits);
  return (
    <ScreenFrame isList background="primaryHeaderBg" color="whiteText" title={t('dashboard.deposits')}>
      <ErrorView
        icon={<NoDeposit />}
        title={t('dashboard.looks_like_you_don_t_have_any_deposits')}
        size="large"
        label={t('splash.login')}
        onPress={signUp}
      />
    </ScreenFrame>
  );
}
