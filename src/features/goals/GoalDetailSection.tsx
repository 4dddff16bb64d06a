import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/FontIcon';
import { FieldFrame, FieldLabel } from '#/components/global/fields/FieldFrame';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { DatePickerModal } from '#/components/global/sheets/DatePickerModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { DateUnits, dateFormats } from '#/core/constants';
import { formatDateByAddingMonths } from '#/core/dateDisplay';
import { changeDate, type DateValue, formatDateWithCustomFormat } from '#/core/dates';
import { useTextOf } from '#/core/i18n';
import { limitBrokenBy, monthsTo } from './goalForm';

interface FieldProps {
  title: ReactNode;
  /** What the field shows: a name, an amount with its commas, or how long a goal has to go. */
  initialValue: string;
  inputKey?: string;
}

interface TextProps extends FieldProps {
  inputField: true;
  year?: false;
  fieldType?: string;
  setCustomValue: (text: string) => void;
  /** An amount's limits, as they are shown. */
  minValue?: string;
  maxValue?: string;
  /** The key of the text that says what is wrong. */
  textFieldError?: string;
  maxLength?: number;
  /** A note below the field on what inflation does to an amount. */
  descriptionWithTextInput?: boolean;
}

interface TargetProps extends FieldProps {
  year: true;
  /** How far ahead the goal's end lies. */
  targetMonths?: number;
  /** The end that the goal has: the wheel opens there. */
  targetDate?: DateValue;
  setCustomValue: (months: number, date: Date) => void;
}

/** A field of the goal forms: for a name, an amount or the time at which a goal is to be reached. */
export const GoalDetailSection = (props: TextProps | TargetProps) =>
  props.year ? <TargetField {...props} /> : <TextField {...props} />;

function TextField({
  title,
  fieldType = '',
  initialValue,
  setCustomValue,
  minValue,
  maxValue,
  textFieldError,
  maxLength = 25,
  descriptionWithTextInput = false,
  inputKey,
}: TextProps) {
  const { t } = useTranslation();
  const textOf = useTextOf();
  const isName = fieldType.toLowerCase() === 'name';
  const isAmount = fieldType === 'amount';
  /** A value on which the customer went on typing isn't judged any more. */
  const [leftBehind, setLeftBehind] = useState<string>();
  const broken = isName || leftBehind === initialValue ? undefined : limitBrokenBy(initialValue);

  const limits = { minValue, maxValue };
  let error = textFieldError && textOf(textFieldError);
  if (maxValue && broken === 'max') error = t('goal.max_goal_amount', limits);
  if (minValue && broken === 'min') error = t('goal.min_goal_amount', limits);
  const hint =
    isAmount && t(minValue && maxValue ? 'goal.min_max_goal_amount' : 'goal.min_goal_amount', limits);

  return (
    <Box>
      <Box backgroundColor={descriptionWithTextInput ? 'homeIconColor' : undefined} style={styles.joined}>
        <TextInputField
          goal
          label={title}
          value={initialValue}
          onChangeText={text => {
            setLeftBehind(initialValue);
            setCustomValue(text);
          }}
          keyboardType={isName ? 'default' : 'numeric'}
          returnKeyType="done"
          currencySymbol={isAmount}
          maxLength={maxLength}
          testId={inputKey}
        />
        {descriptionWithTextInput && (
          <Text variant="text12" color="whiteText" style={styles.note}>
            {t('goal.impact_inflation')}
          </Text>
        )}
      </Box>
      {(error || hint) && (
        <Text
          variant="text12"
          color={error ? 'balanceRedColor' : 'lightPlaceHolder'}
          marginTop="spacing6"
          aria-live="polite"
        >
          {error || hint}
        </Text>
      )}
    </Box>
  );
}

function TargetField({
  title,
  initialValue,
  targetMonths = 0,
  targetDate = changeDate(2, DateUnits.MONTHS_UNIT),
  setCustomValue,
  inputKey,
}: TargetProps) {
  const { t } = useTranslation();
  const [isPicking, setIsPicking] = useState(false);
  const target =
    targetMonths > 0 ? `${initialValue} (${formatDateByAddingMonths(targetMonths)})` : initialValue;
  return (
    <>
      <FieldFrame
        borderColor={target ? 'grayBlack' : 'greyBackground'}
        label={
          target && (
            <FieldLabel variant="text12Bold" color="grayBlack">
              {title}
            </FieldLabel>
          )
        }
        touch={{ accessibilityRole: 'button', onPress: () => setIsPicking(true) }}
      >
        <Text variant="text16M" color={target ? 'primaryText' : 'greyText'} flex={1} {...testID(inputKey)}>
          {target || title}
        </Text>
        <FontIcon name="calendar-day" type="light" size={scale(20)} color={colors.primaryColor} />
      </FieldFrame>
      <DatePickerModal
        isVisible={isPicking}
        title={t('goal.set_target_year')}
        initialDate={formatDateWithCustomFormat(targetDate, dateFormats.DDMMYYYY_SLASH)}
        minimumDate={changeDate(1, DateUnits.MONTHS_UNIT).toDate()}
        onClose={() => setIsPicking(false)}
        onDateSelect={date => setCustomValue(monthsTo(date), date)}
        testIdKey={inputKey}
      />
    </>
  );
}

const styles = StyleSheet.create({
  joined: { borderRadius: borderRadii.radius12 },
  note: { paddingVertical: scale(8), paddingHorizontal: scale(15) },
});
