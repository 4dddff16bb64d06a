import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { FUND_STATUS_TYPE } from '#/core/constants';
import { globalOptionsPath } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { array, dictionary, object, required, string } from '#/core/schema';
import type { PlanSheetProps } from './sheetProps';
import { isReason, typedReason } from './stopReason';

const { pages, channel, cta } = analyticsKeys;
const ids = testIds.sipCalendar;
const MAX_LENGTH = 100;

/** The reasons for stopping a plan. They depend on the registrar. The last one is free text. */
const StopReasons = object({
  RTACANCELLATIONCODES: dictionary(array(object({ label: required(string), value: required(string) }))),
});

export function StopSipModal({
  isVisible,
  plan,
  currentTxnType,
  isChanging,
  onClose,
  onChange,
}: PlanSheetProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(
    isVisible ? pages.Systematic_Calender_Detail_Page_Confirm_Stop : undefined,
    channel.More,
  );
  const { data, ...load } = useApiQuery({ path: globalOptionsPath, enabled: isVisible }, StopReasons);
  const [code, setCode] = useState<string>();
  const [typed, setTyped] = useState('');
  const reasons = data && (data.RTACANCELLATIONCODES?.[plan.rtaType ?? ''] ?? []);
  const reason = reasons?.find(({ value }) => value === code);
  const isFreeText = reason !== undefined && reason === reasons?.at(-1);

  const choose = (value: string) => {
    setCode(value);
    if (value !== reasons?.at(-1)?.value) setTyped('');
  };
  const cancel = () => {
    handleClickEvent(cta.No);
    onClose();
  };
  const stop = () => {
    if (!reason) return;
    handleClickEvent(cta.Stop);
    onChange({
      status: FUND_STATUS_TYPE.STOPPED,
      reasonCode: reason.value,
      reasonDetail: isFreeText ? typed.trim() : reason.label,
    });
  };
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      followsKeyboard
      footer={
        <DualHorizontalButtons
          leftButtonLabel={t('common.cancel')}
          leftButtonKey={ids.my_sip_stop_sip_modal_btn_no}
          leftButtonDisabled={isChanging}
          onPressLeftButton={cancel}
          rightButtonLabel={t('sip_calendar.stop_mf_button_text', { currentTxnType })}
          rightButtonKey={ids.my_sip_stop_sip_modal_btn_stop}
          rightButtonIsLoading={isChanging}
          rightButtonDisabled={isChanging || !reason || (isFreeText && !isReason(typed))}
          onPressRightButton={stop}
        />
      }
    >
      <Text variant="text18SB" color="primaryText" {...testID(ids.stop_sip_modal_title_id)}>
        {t('sip_calendar.stop_mf_popup_title', { currentTxnType })}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing4">
        {t('sip_calendar.stop_sip_nestora_effect')}
      </Text>
      <Text variant="text14SB" color="primaryText" marginTop="spacing20" {...testID(ids.stop_sip_label)}>
        {t('sip_calendar.stop_sip_modal_title')}
      </Text>
      <QueryGate isSmall queries={[load]} data={reasons} empty={<NoDataFound />}>
        {all => (
          <Box accessibilityRole="radiogroup" marginTop="spacing12" marginBottom="spacing16">
            {all.map(({ label, value }) => (
              <RadioButton
                key={value}
                label={label}
                isChecked={value === code}
                onPress={() => choose(value)}
                radioBtnKey={`${ids.stop_sip_reason_radio_btn}${value}`}
              />
            ))}
          </Box>
        )}
      </QueryGate>
      {isFreeText && (
        <Box marginBottom="spacing20">
          <TextInputField
            placeholder={t('sip_calendar.specify_stop_sip_reason')}
            value={typed}
            maxLength={MAX_LENGTH}
            onChangeText={next => setTyped(typedReason(typed, next))}
            testId={ids.stop_sip_reason_input}
          />
        </Box>
      )}
    </ScrollableSwipeableModal>
  );
}
