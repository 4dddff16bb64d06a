import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { FUND_STATUS_TYPE } from '#/core/constants';
import type { PlanSheetProps } from './sheetProps';

const { pages, channel, cta, actions } = analyticsKeys;
const ids = testIds.sipCalendar;

const DURATIONS = [
  { id: 1, title: '1 Month', link: cta.One_Month },
  { id: 2, title: '2 Months', link: cta.Two_Months },
];

export function PauseSipModal({ isVisible, isChanging, ...sheet }: PlanSheetProps) {
  return (
    <SwipeableModal isVisible={isVisible}>
      {isChanging ? (
        <Box height={scale(200)} justifyContent="center">
          <PageLoader />
        </Box>
      ) : (
        isVisible && <Durations {...sheet} />
      )}
    </SwipeableModal>
  );
}

/** Nothing is selected when it opens. */
function Durations({
  plan,
  currentTxnType,
  onClose,
  onChange,
}: Omit<PlanSheetProps, 'isVisible' | 'isChanging'>) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.Systematic_Calender_Detail_Page_Confirm_Pause, channel.More);
  const [chosen, setChosen] = useState(0);
  const instalmentsLeft = (plan.transactionCount ?? 0) - (plan.currentInstallmentNo ?? 0);

  const choose = (id: number, link: string) => {
    if (id === chosen) return;
    handleClickEvent(link, actions.HyperLink);
    setChosen(id);
  };
  const cancel = () => {
    handleClickEvent(cta.Cancel);
    onClose();
  };
  const pause = () => {
    handleClickEvent(cta.Pause);
    onChange({ status: FUND_STATUS_TYPE.PAUSED, installmentsToSkip: chosen });
  };
  return (
    <>
      <Text variant="text18SB" color="primaryText" {...testID(ids.my_sip_pause_sip_modal_title)}>
        {t('sip_calendar.pause_mf_popup_title', { currentTxnType })}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        marginTop="spacing8"
        {...testID(ids.my_sip_pause_sip_modal_desc)}
      >
        {t('sip_calendar.pause_mf_select_duration', { currentTxnType })}
      </Text>
      <Box accessibilityRole="radiogroup" marginVertical="spacing20">
        {DURATIONS.map(({ id, title, link }) => (
          <RadioButton
            key={id}
            label={title}
            isChecked={id === chosen}
            // The pause can't be longer than the rest of the plan.
            disabled={id > instalmentsLeft && instalmentsLeft > 0}
            isSelectionDisabled={id > instalmentsLeft && instalmentsLeft > 0}
            onPress={() => choose(id, link)}
            valueKey={`${ids.my_sip_pause_sip_modal_month_list}${title}${id}`}
          />
        ))}
      </Box>
      <DualHorizontalButtons
        leftButtonLabel={t('common.cancel')}
        leftButtonKey={ids.my_sip_pause_sip_modal_btn_cancel}
        onPressLeftButton={cancel}
        rightButtonLabel={t('sip_calendar.pause_sip_button_text', { currentTxnType })}
        rightButtonKey={ids.my_sip_pause_sip_modal_btn_pause}
        rightButtonDisabled={!chosen}
        onPressRightButton={pause}
      />
    </>
  );
}
