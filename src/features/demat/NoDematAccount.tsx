import { useTranslation } from 'react-i18next';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import ErrorView from '#/components/global/notices/ErrorView';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { NoDematIcon } from '#/icons';
import { DematHeader } from './DematHeader';
import { useBrokingPage } from './useBrokingPage';

const { pages, channel, cta } = analyticsKeys;

/** For customers without a demat account: leads to the broking arm, which opens one. */
export function NoDematAccount() {
  const { t } = useTranslation();
  const { isRedirecting, open } = useBrokingPage('Marketequity');
  const { handleClickEvent } = usePageLoad(pages.No_Demat_Account, channel.More);
  const apply = () => {
    handleClickEvent(cta.Apply_Now);
    open();
  };
  return (
    <ScreenFrame isList header={<DematHeader title={t('dashboard.demat')} />}>
      <ErrorView
        // Crops the frame around the drawing.
        icon={<NoDematIcon viewBox="2 2 296 246" />}
        title={t('common.looks_like_no_demat_account_present')}
        description={t('common.demat_account_required_to_invest')}
        size="large"
        label={t('common.apply_now')}
        onPress={apply}
      />
      <RedirectingBox isVisible={isRedirecting} isVELTRASecurities />
    </ScreenFrame>
  );
}
