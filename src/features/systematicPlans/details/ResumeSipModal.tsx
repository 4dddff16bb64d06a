import { useTranslation } from 'react-i18next';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { analyticsKeys } from '#/core/analyticsKeys';
import { FUND_STATUS_TYPE } from '#/core/constants';
import type { PlanSheetProps } from './sheetProps';

const { pages, cta } = analyticsKeys;

export function ResumeSipModal({ isVisible, currentTxnType, isChanging, onClose, onChange }: PlanSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      title={t('sip_calendar.resume_mf', { currentTxnType })}
      leftButtonLabel={t('common.no')}
      leftButtonDisabled={isChanging}
      onPressLeftButton={onClose}
      rightButtonLabel={t('sip_calendar.resume')}
      rightButtonIsLoading={isChanging}
      rightButtonDisabled={isChanging}
      onPressRightButton={() => onChange({ status: FUND_STATUS_TYPE.ACTIVE })}
      trackingPageName={pages.Systematic_Calender_Detail_Page_Confirm_Resume}
      trackingLeftButtonName={cta.No}
      trackingRightButtonName={cta.Resume}
    />
  );
}
