import { useTranslation } from 'react-i18next';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { FUND_STATUS_TYPE } from '#/core/constants';
import type { PlanSheetProps } from './sheetProps';

const { pages, channel, cta } = analyticsKeys;

export function ResumeSipModal({ isVisible, currentTxnType, isChanging, onClose, onChange }: PlanSheetProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(
    isVisible ? pages.Systematic_Calender_Detail_Page_Confirm_Resume : undefined,
    channel.More,
  );
  const cancel = () => {
    handleClickEvent(cta.No);
    onClose();
  };
  const resume = () => {
    handleClickEvent(cta.Resume);
    onChange({ status: FUND_STATUS_TYPE.ACTIVE });
  };
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      title={t('sip_calendar.resume_mf', { currentTxnType })}
      leftButtonLabel={t('common.no')}
      leftButtonDisabled={isChanging}
      onPressLeftButton={cancel}
      rightButtonLabel={t('sip_calendar.resume')}
      rightButtonIsLoading={isChanging}
      rightButtonDisabled={isChanging}
      onPressRightButton={resume}
    />
  );
}
