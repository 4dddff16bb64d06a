import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import ErrorView from '#/components/global/notices/ErrorView';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { DematModalSvg, NoInvestment } from '#/icons';
import { useSignUp } from './useSignUp';

/** What a guest sees in place of stocks and bonds. */
export function Demat() {
  const { t } = useTranslation();
  const signUp = useSignUp(analyticsKeys.pages.Holdings_Demat);
  const [isExplained, setIsExplained] = useState(false);
  const toggle = () => setIsExplained(!isExplained);
  return (
    <ScreenFrame
      isList
      header={
        <PageHeader
          title={t('dashboard_holding.Stocks_and_Bonds')}
          suffix={<InfoIcon accessibilityLabel={t('common.know_more')} />}
          onPressSuffix={toggle}
        />
      }
    >
      <ErrorView
        icon={<NoInvestment />}
        title={t('dashboard.looks_like_you_don_t_have_investment_in_stocks')}
        description={t('dashboard.start_investing_in_today')}
        size="large"
        label={t('splash.login')}
        onPress={signUp}
      />
      <BottomModalWithSingleButton
        isVisible={isExplained}
        headerIcon={<DematModalSvg />}
        title={t('common.your_demat_holdings_with_veltra_bank_only')}
        onPress={toggle}
      />
    </ScreenFrame>
  );
}
