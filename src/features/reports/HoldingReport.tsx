import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/global/buttons/Button';
import { DatePickerField } from '#/components/global/fields/DatePickerField';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat } from '#/components/global/text/masks';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';
import { useStore } from '#/core/store';
import { DeliveryNote } from './DeliveryNote';
import { SuccessfulModal } from './SuccessfulModal';
import { useReportRequest } from './useReportRequest';

const ids = testIds.reportsFlow.reportCapitalGain;
const { pages, channel, cta } = analyticsKeys;

/** The bank has no data from before this date. */
const FIRST_DAY = new Date('2023-01-01T00:00');

/** Requests an e-mail with the customer's holdings on a certain date. */
export function HoldingReport({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const email = useStore(state => state.user?.email);
  const { handleClickEvent } = useHandleAdobeEvents(
    pages.Report_Details_selection_Holding_Statement,
    channel.Report_Details_selection,
  );
  const [date, setDate] = useState(() => momentDate().toDate());
  const report = useReportRequest();

  const send = () => {
    handleClickEvent(cta.Continue);
    const asOnDate = formatDateWithCustomFormat(date, dateFormats.YYYY_MM_DD);
    report.send({ kind: 'holding_report', asOnDate });
  };
  const closeAll = () => {
    report.success.onClose();
    onClose();
  };
  return (
    <>
      <SwipeableModal
        isVisible={isVisible && !report.success.isVisible}
        onBackdropPress={onClose}
        onSwipeComplete={onClose}
        handleBackButton={onClose}
      >
        <Text variant="text18SB" color="primaryText" textAlign="center" {...testID(ids.main_title)}>
          {t('reports.holding_statement')}
        </Text>
        <Text variant="text14M" color="primaryText" marginTop="spacing20" marginBottom="spacing20">
          {t('reports.select_date')}
        </Text>
        <DatePickerField
          label={t('reports.date')}
          title={t('reports.select_date')}
          value={formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_DASH)}
          minimumDate={FIRST_DAY}
          maximumDate={momentDate().toDate()}
          onDateSelect={setDate}
        />
        <Text
          variant="text12"
          color="greyText"
          textAlign="center"
          marginTop="spacing24"
          marginBottom="spacing12"
          {...testID(ids.report_capital_gain_bottom_text)}
        >
          <DeliveryNote email={emailMaskFormat(email)} />
        </Text>
        <Button
          label={t('common.continue')}
          isLoading={report.isBusy}
          onPress={send}
          buttonKey={ids.report_capital_gain_continue_btn}
        />
      </SwipeableModal>
      {/* Shown even if the customer has closed the sheet in the meantime. */}
      <SuccessfulModal
        {...report.success}
        onPress={() => {
          handleClickEvent(cta.Okay);
          closeAll();
        }}
        onClose={closeAll}
      />
    </>
  );
}
