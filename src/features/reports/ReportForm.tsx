import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat } from '#/components/global/text/masks';
import { useHandleAdobeEvents, usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { ChooseDuration, type Duration } from './ChooseDuration';
import { DeliveryNote } from './DeliveryNote';
import type { Delivery, ReportRequest } from './requestReport';
import { SuccessfulModal } from './SuccessfulModal';
import { useReportRequest } from './useReportRequest';

const ids = testIds.reportsFlow.reportCapitalGain;
const { pages, channel, cta } = analyticsKeys;

interface ReportFormProps {
  title: TextKey;
  kind: Exclude<ReportRequest['kind'], 'holding_report'>;
  /** Shown above the form. */
  children?: ReactNode;
  /** The form is part of a page that has its own analytics. */
  isEmbedded?: boolean;
  /** The initial period. */
  initialDuration?: () => Duration | undefined;
  buttonLabel?: TextKey;
  buttonKey?: string;
  showsWholeEmail?: boolean;
}

/** The form for the bank's own reports, with a period and a way of delivery. */
export function ReportForm({
  title,
  kind,
  children,
  isEmbedded = false,
  initialDuration,
  buttonLabel = 'common.continue',
  buttonKey = ids.report_capital_gain_continue_btn,
  showsWholeEmail = false,
}: ReportFormProps) {
  const { t } = useTranslation();
  const email = useStore(state => state.user?.email);
  const page =
    kind === 'transaction'
      ? pages.Report_Details_selection_Transaction_Statement
      : pages.Report_Details_selection_Capital_Gain;
  const shownIn = isEmbedded ? undefined : channel.Report_Details_selection;
  const { handleClickEvent } = useHandleAdobeEvents(page, shownIn);
  usePageLoad(isEmbedded ? undefined : page, shownIn);
  const [duration, setDuration] = useState(initialDuration);
  const [delivery, setDelivery] = useState<Delivery>();
  const report = useReportRequest();

  const send = () => {
    if (!duration || !delivery) return;
    handleClickEvent(cta.Continue);
    const { fromDate, toDate } = duration;
    report.send({ kind, fromDate, toDate, delivery });
  };
  return (
    <>
      <ScreenFrame
        header={<PageHeader title={t(title)} />}
        footer={
          <>
            <Text
              variant="text12"
              color="greyText"
              textAlign="center"
              {...testID(ids.report_capital_gain_bottom_text)}
            >
              {duration && delivery === 'email' ? (
                <DeliveryNote email={showsWholeEmail ? email : emailMaskFormat(email)} />
              ) : (
                t(noteOf(duration, delivery))
              )}
            </Text>
            <Button
              label={t(buttonLabel)}
              disabled={!duration || !delivery}
              isLoading={report.isBusy}
              onPress={send}
              buttonKey={buttonKey}
            />
          </>
        }
      >
        {children}
        <ChooseDuration
          duration={duration}
          onDurationChange={(chosen, event) => {
            handleClickEvent(event);
            setDuration(chosen);
          }}
          delivery={delivery}
          onDeliveryChange={(chosen, event) => {
            handleClickEvent(event);
            setDelivery(chosen);
          }}
        />
      </ScreenFrame>
      <SuccessfulModal
        {...report.success}
        onPress={() => {
          handleClickEvent(cta.Okay);
          report.success.onClose();
        }}
      />
    </>
  );
}

function noteOf(duration?: Duration, delivery?: Delivery): TextKey {
  if (!duration) return 'reports.please_select_tenure';
  return delivery ? 'reports.your_report_downloaded' : 'reports.choose_download_or_mail';
}
