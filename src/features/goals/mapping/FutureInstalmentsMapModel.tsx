import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { customCurrencyFormatter } from '#/core/money/money';
import { GoalMappingIcon, SuccessTickIcon } from '#/icons';

const { cta } = analyticsKeys;
const buttonKey = testIds.sipCalendar.map_sip_another_nestora_modal_btn;

interface FutureInstalmentsMapModelProps {
  /** The question, or the confirmation afterwards. Undefined while the sheet is closed. */
  stage?: 'confirming' | 'mapped';
  onClose: () => void;
  onConfirm: () => void;
  onDone: () => void;
  sipAmount?: number;
  nestoraName?: string;
  trackingPageName: string;
}

/** Explains what happens to a SIP whose goal is changed. */
export function FutureInstalmentsMapModel({
  stage,
  onClose,
  onConfirm,
  onDone,
  sipAmount,
  nestoraName = '',
  trackingPageName,
}: FutureInstalmentsMapModelProps) {
  const { t } = useTranslation();
  const [isTicked, setIsTicked] = useState(false);
  const close = () => {
    setIsTicked(false);
    onClose();
  };
  if (stage === 'mapped') {
    return (
      <BottomModalWithSingleButton
        isVisible
        headerIcon={<SuccessTickIcon />}
        title={
          <Trans
            i18nKey="sip_calendar.success_mapped_msg"
            values={{ sipAmount: customCurrencyFormatter(sipAmount), nestoraName }}
          />
        }
        description={t('sip_calendar.success_mapped_des_msg', { nestoraName })}
        buttonLabel={t('common.done')}
        trackingSingleBtnName={cta.Done}
        onPress={onDone}
        buttonKey={buttonKey}
        trackingPageName={trackingPageName}
      />
    );
  }
  return (
    <BottomModalWithSingleButton
      isVisible={stage === 'confirming'}
      onClose={close}
      headerIcon={<GoalMappingIcon />}
      title={t('sip_calendar.future_Instalment_map_title')}
      body={
        <Box marginTop="spacing16">
          <CheckBoxField
            checked={isTicked}
            onChecked={() => setIsTicked(!isTicked)}
            title={t('sip_calendar.historical_transaction_description')}
          />
        </Box>
      }
      disabled={!isTicked}
      trackingSingleBtnName={cta.Okay}
      onPress={onConfirm}
      buttonKey={buttonKey}
      trackingPageName={trackingPageName}
    />
  );
}
