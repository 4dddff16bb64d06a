import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { AmountField } from '#/components/global/fields/AmountField';
import { limitBrokenBy } from '#/components/global/fields/amount';
import { ErrorText } from '#/components/global/fields/ErrorText';
import { FieldFrame, FieldLabel } from '#/components/global/fields/FieldFrame';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { EMPTY_BORDER } from '#/components/global/fields/textFieldStyle';
import FontIcon from '#/components/global/pictures/FontIcon';
import { DatePickerModal } from '#/components/global/sheets/DatePickerModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { DateUnits, dateFormats } from '#/core/constants';
import { changeDate, type DateValue, formatDateWithCustomFormat } from '#/core/dates/dates';
import { formatDateByAddingMonths } from '#/core/dates/formatDate';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { GOAL_LIMITS, monthsUntilRoundedUp } from './goalForm';

interface FieldProps {
  title: string;
  inputKey?: string;
}

interface NameProps extends FieldProps {
  fieldType: 'name';
  initialValue: string;
  setCustomValue: (text: string) => void;
  maxLength?: number;
  /** The key of the error's text. */
  textFieldError?: string;
}

interface AmountProps extends FieldProps {
  fieldType: 'amount';
  initialValue: number;
  setCustomValue: (amount: number) => void;
  /** Adds a note on inflation below the field. */
  descriptionWithTextInput?: boolean;
}

interface TargetProps extends FieldProps {
  fieldType: 'year';
  /** The remaining time of the goal. */
  initialValue: string;
  /** How many months ahead the goal ends. */
  targetMonths?: number;
  /** The initial position of the wheel. */
  targetDate?: DateValue;
  setCustomValue: (months: number, date: Date) => void;
}

/** A field of the goal forms: for a name, an amount, or the end of a goal. */
export function GoalDetailSection(props: NameProps | AmountProps | TargetProps) {
  if (props.fieldType === 'year') return <TargetField {...props} />;
  return props.fieldType === 'amount' ? <TargetAmountField {...props} /> : <NameField {...props} />;
}

function NameField({
  title,
  initialValue,
  setCustomValue,
  textFieldError,
  maxLength = 25,
  inputKey,
}: NameProps) {
  const translateIfKey = useTranslateIfKey();
  const error = textFieldError && translateIfKey(textFieldError);
  return (
    <Box>
      <TextInputField
        goal
        label={title}
        accessibilityHint={error}
        value={initialValue}
        onChangeText={setCustomValue}
        returnKeyType="done"
        read={text => text.trimStart()}
        maxLength={maxLength}
        testId={inputKey}
      />
      {error && (
        <ErrorText field={title} variant="text12" color="balanceRedColor" marginTop="spacing6">
          {error}
        </ErrorText>
      )}
    </Box>
  );
}

function TargetAmountField({
  title,
  initialValue,
  setCustomValue,
  descriptionWithTextInput,
  inputKey,
}: AmountProps) {
  const { t } = useTranslation();
  /** The value that the customer has just changed. Until the new one arrives, no error shows for it. */
  const [staleValue, setStaleValue] = useState<number>();
  const broken = staleValue === initialValue ? undefined : limitBrokenBy(initialValue, GOAL_LIMITS);
  const limits = {
    minValue: shorthandFormatterWithCurrency(GOAL_LIMITS.min, 0),
    maxValue: shorthandFormatterWithCurrency(GOAL_LIMITS.max, 0),
  };
  return (
    <AmountField
      goal
      label={title}
      value={initialValue}
      onChange={amount => {
        if (amount !== initialValue) setStaleValue(initialValue);
        setCustomValue(amount);
      }}
      largest={GOAL_LIMITS.max}
      hint={t('goal.min_max_goal_amount', limits)}
      error={broken && t(broken === 'min' ? 'goal.min_goal_amount' : 'goal.max_goal_amount', limits)}
      testId={inputKey}
    >
      {descriptionWithTextInput && (
        <Text variant="text12" color="whiteText" backgroundColor="homeIconColor" style={styles.note}>
          {t('goal.impact_inflation')}
        </Text>
      )}
    </AmountField>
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
        borderColor={target ? 'grayBlack' : EMPTY_BORDER}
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
        onDateSelect={date => setCustomValue(monthsUntilRoundedUp(date), date)}
        testIdKey={inputKey}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Its upper end is hidden under the field's round corners.
  note: {
    zIndex: -1,
    marginTop: -borderRadii.radius12,
    paddingTop: borderRadii.radius12 + scale(8),
    paddingBottom: scale(8),
    paddingHorizontal: scale(15),
    borderBottomLeftRadius: borderRadii.radius12,
    borderBottomRightRadius: borderRadii.radius12,
  },
});
