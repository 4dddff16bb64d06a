import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DatePickerField } from '#/components/global/fields/DatePickerField';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { now } from '#/core/clock';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat, momentDate, subtractDaysFromcurrentDate } from '#/core/dates/dates';
import { showErrorToast } from '#/core/toasts';
import { financialYearOf, type Period, periodOfYear } from './financialYears';
import type { Delivery } from './requestReport';

const ids = testIds.reportsFlow.reportCapitalGain;
const { cta } = analyticsKeys;

/** A report can start this many days ago at most. */
const DAYS_BACK = 366;

/** A chosen period: its kind and its dates. */
export interface Duration extends Period {
  kind: 'current' | 'previous' | 'custom';
}

/** The period of a financial year: 0 is the current one. Undefined if the year isn't offered here. */
export function durationOfYear(yearsBack: number): Duration | undefined {
  const kind = (['current', 'previous'] as const)[yearsBack];
  return kind && { kind, ...periodOfYear(financialYearOf() - yearsBack) };
}

const DURATIONS = [
  ['current', 'reports.current_financial_year', cta.Tenure_Selection_Current_Financial_Year],
  ['previous', 'reports.previous_financial_year', cta.Tenure_Selection_Previous_Financial_Year],
  ['custom', 'reports.custom_date', cta.Tenure_Selection_Custom_Date_From_And_To],
] as const;

const DELIVERIES = [
  ['email', 'reports.receive_on_email', cta.Report_format_Receive_on_email],
  ['xlsx', 'reports.export_as_excel', cta.Report_format_Download_on_phone],
] as const;

interface ChooseDurationProps {
  duration?: Duration;
  /** Called with the new period, and its name in analytics. */
  onDurationChange: (duration: Duration, event: string) => void;
  delivery?: Delivery;
  onDeliveryChange: (delivery: Delivery, event: string) => void;
}

/** The choice of a report's period, and of how it is delivered. */
export function ChooseDuration({
  duration,
  onDurationChange,
  delivery,
  onDeliveryChange,
}: ChooseDurationProps) {
  const { t } = useTranslation();
  const year = financialYearOf();
  const [dates, setDates] = useState(() => {
    const today = formatDateWithCustomFormat(now(), dateFormats.YYYY_MM_DD);
    return { fromDate: today, toDate: today };
  });
  const labels = {
    current: ` (${year}-${year + 1})`,
    previous: ` (${year - 1}-${year})`,
    custom: '',
  };
  const choose = (kind: Duration['kind'], event: string, custom = dates) => {
    const period = kind === 'custom' ? custom : periodOfYear(kind === 'current' ? year : year - 1);
    onDurationChange({ kind, ...period }, event);
  };
  const change = (name: keyof Period) => (date: Date) => {
    const changed = { ...dates, [name]: formatDateWithCustomFormat(date, dateFormats.YYYY_MM_DD) };
    if (changed.fromDate > changed.toDate) return showErrorToast('errors.StartDateEarlierThanEndDate');
    setDates(changed);
    choose('custom', cta.Tenure_Selection_Custom_Date_From_And_To, changed);
  };
  const field = (name: keyof Period) => ({
    value: formatDateWithCustomFormat(dates[name], dateFormats.DDMMMYYYY_DASH),
    minimumDate: subtractDaysFromcurrentDate(DAYS_BACK, 'days').toDate(),
    showCalendarIcon: false,
    containerStyle: { flex: 1 },
    onDateSelect: change(name),
  });
  return (
    <Box>
      <Heading>{t('reports.select_tenure')}</Heading>
      {DURATIONS.map(([kind, key, event], index) => (
        <RadioButton
          key={kind}
          isChecked={duration?.kind === kind}
          label={t(key) + labels[kind]}
          radioBtnKey={t(key) + labels[kind] + index}
          onPress={() => choose(kind, event)}
        />
      ))}
      {duration?.kind === 'custom' && (
        <Box flexDirection="row" gap={scale(16)} marginTop="spacing16">
          <DatePickerField
            {...field('fromDate')}
            label={t('common.from')}
            title={t('reports.set_from_date')}
            maximumDate={momentDate(dates.toDate).toDate()}
          />
          <DatePickerField
            {...field('toDate')}
            label={t('common.to')}
            title={t('reports.set_to_date')}
            maximumDate={momentDate().toDate()}
          />
        </Box>
      )}
      <Separator marginVertical="spacing20" />
      <Heading>{t('reports.choose_format')}</Heading>
      {DELIVERIES.map(([kind, key, event], index) => (
        <RadioButton
          key={kind}
          isChecked={delivery === kind}
          label={t(key)}
          radioBtnKey={ids.download_phone + index}
          onPress={() => onDeliveryChange(kind, event)}
        />
      ))}
    </Box>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text variant="text16SB" color="primaryText" marginBottom="spacing8" {...testID(ids.choose_format)}>
    {children}
  </Text>
);
