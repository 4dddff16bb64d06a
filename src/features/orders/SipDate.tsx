import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { firstInstalmentOf, getDefaultDateArray, lastInstalment } from '#/bank/plans/planDates';
import { type Fund, type PlanKind, planBounds } from '#/bank/plans/planSettings';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ErrorText } from '#/components/global/fields/ErrorText';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { Separator } from '#/components/global/layout/separators';
import { SwipeableModalWithInput } from '#/components/global/sheets/SwipeableModalWithInput';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getNumericText } from '#/components/global/text/strings';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT, dateFormats } from '#/core/constants';
import { getDayFromDate, getMonthFromDate, getOrdinals, getYearFromDate } from '#/core/dates/formatDate';
import { useIsBusinessDay } from '#/core/dates/useIsBusinessDay';
import { usePartOfDay } from '#/core/dates/useToday';
import type { TextKey } from '#/core/i18n/i18n';
import { SystematicCalendarIcon } from '#/icons';

const ids = testIds.sipAmountAddToCart.sipDateModal;

const TEXTS: Record<PlanKind, { title: TextKey; start: TextKey; end: TextKey }> = {
  sip: { title: 'diy.sip_title', start: 'diy.your_sip_will_start_from', end: 'diy.your_sip_will_end_on' },
  stp: { title: 'diy.stp_title', start: 'diy.your_stp_will_start_from', end: 'diy.your_stp_will_end_on' },
  swp: { title: 'diy.swp_title', start: 'diy.your_swp_will_start_from', end: 'diy.your_swp_will_end_on' },
};

/** The schedule of a monthly plan. */
export interface PlanSchedule {
  /** The day of the month. */
  day: number;
  /** The number of instalments. */
  count: number;
}

/** The test identifiers. The days have another one if the fund has no settings for plans. */
export type SipDateKeys = Record<'title' | 'day' | 'anyDay' | 'done' | 'error', string>;

interface SipDateProps extends PlanSchedule {
  isVisible: boolean;
  kind: PlanKind;
  /** The fund, whose settings limit the choice. */
  fund: Fund;
  /** The amount of a SIP, on which its limits depend. */
  amount?: number;
  /** The first instalment, until another day is chosen. By default, the next possible one. */
  first?: Dayjs;
  onClose: () => void;
  /** Called with the new schedule. The caller has to hide the sheet. */
  onDone: (schedule: PlanSchedule) => void;
  /** By default, those of the purchase form. */
  keys?: SipDateKeys;
}

const PURCHASE_KEYS: SipDateKeys = {
  title: ids.sip_title,
  day: ids.sip_date,
  anyDay: ids.sip_date_holder,
  done: ids.sip_date_modal_btn,
  error: ids.sip_date_validator_error,
};

/** The sheet for the day of a monthly plan, and its number of instalments. */
export function SipDate({ isVisible, onClose, keys = PURCHASE_KEYS, ...choice }: SipDateProps) {
  const { t } = useTranslation();
  const title = (
    <>
      <Text variant="text16SB" color="primaryText" {...testID(keys.title)}>
        {t(TEXTS[choice.kind].title)}
      </Text>
      <Separator marginVertical="spacing12" />
    </>
  );
  return (
    <SwipeableModalWithInput isVisible={isVisible} handleBackButton={onClose} headerElement={title}>
      {isVisible && <Choice keys={keys} {...choice} />}
    </SwipeableModalWithInput>
  );
}

type ChoiceProps = Omit<SipDateProps, 'isVisible' | 'onClose' | 'keys'> &
  Required<Pick<SipDateProps, 'keys'>>;

function Choice({ kind, fund, amount, onDone, keys, ...before }: ChoiceProps) {
  const { t } = useTranslation();
  const isBusinessDay = useIsBusinessDay();
  const [day, setDay] = useState(before.day);
  const [count, setCount] = useState(before.count);
  const bounds = planBounds(fund, kind, amount);
  const dayKey = fund?.mutualFundsSystematicSettings?.length ? keys.day : keys.anyDay;
  const cutoff = fund?.purchaseCutoffTime;
  const next = firstInstalmentOf(kind, day, cutoff, isBusinessDay, usePartOfDay(cutoff));
  const first = day === before.day && before.first ? before.first : next;
  const problem = countProblem();

  function countProblem() {
    if (kind === 'sip' && count > DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT) {
      return t('common.error_max_perpetual_instalment');
    }
    const { minCount: minInstallmentNumber, maxCount: maxInstallmentNumber } = bounds;
    if (count < minInstallmentNumber) return t('diy.minInstalmentValidationMsg', { minInstallmentNumber });
    if (count > maxInstallmentNumber) return t('diy.maxInstalmentValidationMsg', { maxInstallmentNumber });
    return undefined;
  }

  return (
    <>
      <Box accessibilityRole="radiogroup" style={styles.days}>
        {getDefaultDateArray().map(text => (
          <DayCell
            key={text}
            text={text}
            isChosen={Number(text) === day}
            isAllowed={bounds.days.includes(text)}
            onPress={() => setDay(Number(text))}
            testKey={dayKey}
          />
        ))}
      </Box>
      <Box style={styles.banner}>
        <DateLine
          label={t(TEXTS[kind].start)}
          date={first}
          prefix={ids.start_date}
          color="lightPlaceHolder"
        />
      </Box>
      <TextInputField
        label={t('diy.number_of_instalments')}
        accessibilityHint={problem}
        value={count ? String(count) : ''}
        onChangeText={typed => setCount(Number.parseInt(typed, 10) || 0)}
        keyboardType="number-pad"
        returnKeyType="done"
        // Of a pasted "24.5" only the 24 counts.
        read={typed => getNumericText(typed.split('.')[0])}
        maxLength={4}
      />
      {problem ? (
        <ErrorText
          field={t('diy.number_of_instalments')}
          variant="text12"
          color="balanceRedColor"
          textAlign="center"
          marginTop="spacing12"
          {...testID(keys.error)}
        >
          {problem}
        </ErrorText>
      ) : (
        <Box style={[styles.banner, styles.end]}>
          <SystematicCalendarIcon width={scale(24)} height={scale(24)} />
          <DateLine
            label={t(TEXTS[kind].end)}
            date={lastInstalment(first, count)}
            prefix={ids.end_date}
            color="infoTextColor"
          />
        </Box>
      )}
      <Box marginTop="spacing20">
        <Button
          size="large"
          label={t('common.done')}
          disabled={Boolean(problem)}
          onPress={() => onDone({ day, count })}
          buttonKey={keys.done}
        />
      </Box>
    </>
  );
}

interface DayCellProps {
  text: string;
  isChosen: boolean;
  isAllowed: boolean;
  onPress: () => void;
  testKey: string;
}

const DayCell = ({ text, isChosen, isAllowed, onPress, testKey }: DayCellProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    accessibilityLabel={text}
    disabled={!isAllowed}
    onPress={onPress}
    style={styles.day}
    {...testID(testKey)}
  >
    <Box style={[styles.disc, isChosen && styles.chosen]}>
      <Text variant="text14SB" color={isChosen ? 'whiteText' : isAllowed ? 'primaryText' : 'stepperBorder'}>
        {text}
      </Text>
    </Box>
  </TouchableOpacity>
);

interface DateLineProps {
  label: string;
  date: Dayjs;
  prefix: string;
  color: ColorName;
}

/** "Your SIP will start from 15th March, 2025". The parts of the date have different sizes. */
function DateLine({ label, date, prefix, color }: DateLineProps) {
  const text = date.format(dateFormats.DOMMMMYYYY_SPACE);
  return (
    <Text variant="text12" color={color} flexShrink={1}>
      {`${label} `}
      <Text variant="text12Bold" color={color} {...testID(prefix + ids.date_day)}>
        {getDayFromDate(text)}
      </Text>
      <Text variant="text8B" color={color} {...testID(prefix + ids.date_ordinal)}>
        {getOrdinals(text)}
      </Text>
      <Text variant="text12Bold" color={color} {...testID(prefix + ids.date_month)}>
        {` ${getMonthFromDate(text)}, `}
      </Text>
      <Text variant="text12Bold" color={color} {...testID(prefix + ids.date_year)}>
        {getYearFromDate(text)}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: `${100 / 7}%`, aspectRatio: 1, padding: spacing.spacing4 },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  chosen: { backgroundColor: colors.primaryBtn },
  banner: { alignItems: 'center', marginVertical: spacing.spacing16 },
  end: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.spacing8,
    marginBottom: 0,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.infoBackgroundColor,
  },
});
