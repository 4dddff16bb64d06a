import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { FieldFrame, FieldLabel } from '#/components/global/fields/FieldFrame';
import { TenurePicker } from '#/components/global/fields/TenurePicker';
import { EMPTY_BORDER } from '#/components/global/fields/textFieldStyle';
import { DatePickerModal } from '#/components/global/sheets/DatePickerModal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { padSingleDigitWithZero } from '#/components/global/text/strings';
import { spacing } from '#/components/global/theme/spacing';
import { changeDate } from '#/core/dates/dates';
import { formatDate } from '#/core/dates/formatDate';
import { SystematicCalendarIcon } from '#/icons';
import { fulfilDate, type GoalTenure, timeUntil } from './goalDraft';

interface TargetFieldProps {
  tenure: GoalTenure;
  onChange: (years: number, months: number, days: number) => void;
}

/** The duration of a goal, with the date on which it ends. */
export function TargetField({ tenure, onChange }: TargetFieldProps) {
  const { t } = useTranslation();
  const [isPicking, setIsPicking] = useState<'duration' | 'date'>();
  const close = () => setIsPicking(undefined);
  const { total, years, months, days } = tenure;
  const isSet = total > 0;
  const parts = [
    [years, 'Y'],
    [months, 'M'],
    [days, 'D'],
  ] as const;
  return (
    <Box>
      <FieldFrame
        borderColor={isSet ? 'grayBlack' : EMPTY_BORDER}
        label={
          <FieldLabel variant={isSet ? 'text12Bold' : 'text14'} color={isSet ? 'grayBlack' : 'greyText'}>
            {t('goal.target_duration')}
          </FieldLabel>
        }
        touch={{
          accessibilityRole: 'button',
          accessibilityLabel: `${t('goal.target_duration')} ${parts.map(part => part.join('')).join(' ')}`,
          onPress: () => setIsPicking('duration'),
        }}
      >
        <Box
          flex={1}
          flexDirection="row"
          gap={spacing.spacing24}
          {...testID(ids.goal_flow_target_year_input)}
        >
          {parts.map(([value, letter]) => (
            <Text key={letter} variant="text16M" color={value ? 'primaryText' : 'greyText'}>
              {Number.isInteger(value) ? padSingleDigitWithZero(value) : value}
              <Text variant="text12" color="greyText">
                {` ${letter}`}
              </Text>
            </Text>
          ))}
        </Box>
        <SystematicCalendarIcon type="goal" {...testID(ids.goal_flow_date_picker_input_icon)} />
      </FieldFrame>
      {isSet && (
        <ClickableText
          variant="text12"
          color="primaryColor"
          containerStyle={styles.date}
          onPress={() => setIsPicking('date')}
        >
          {t('goal.date_fulfil', { date: formatDate(fulfilDate(tenure)) })}
        </ClickableText>
      )}
      <TenurePicker
        isVisible={isPicking === 'duration'}
        title="goal.set_target_duration"
        tenureDate="Goal"
        // The wheels have whole years only, not "1.5".
        defaultYear={Math.floor(months || days ? years : total / 12)}
        defaultMonth={months || days ? months : total % 12}
        defaultDay={days}
        onClose={close}
        setTenureValues={onChange}
      />
      <LazyMount isOpen={isPicking === 'date'}>
        {() => (
          <DatePickerModal
            isVisible={isPicking === 'date'}
            title={t('goal.set_target_year')}
            initialDate={fulfilDate(tenure)}
            minimumDate={changeDate(1, 'month').toDate()}
            maximumDate={changeDate(30, 'year').toDate()}
            onClose={close}
            onDateSelect={date => onChange(...timeUntil(date))}
          />
        )}
      </LazyMount>
    </Box>
  );
}

const ids = testIds.goalPlanningFlow;

const styles = StyleSheet.create({ date: { marginTop: spacing.spacing6 } });
