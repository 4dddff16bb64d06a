import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type Control,
  Controller,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
} from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { latinDigits } from '#/core/i18n/latinDigits';
import { useAccessibilityHint } from '#/platform/accessibilityHint';
import { useSteadyCaret } from '#/platform/steadyCaret';
import FontIcon from '../pictures/FontIcon';
import { DatePickerModal } from '../sheets/DatePickerModal';
import { Text } from '../Text';
import testID from '../testID';
import { colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';
import { FieldFrame, FieldLabel } from './FieldFrame';
import { borderColor, labelColor, labelVariant, type TextFieldState, textColor } from './textFieldStyle';

type TextFieldStyleProps = Omit<TextFieldState, 'filled' | 'focused' | 'hasError' | 'editable'>;

interface PlainFieldProps extends Omit<TextInputProps, 'value' | 'testID' | 'ref'>, TextFieldStyleProps {
  value?: string;
  label?: ReactNode;
  errMsg?: string;
  errorMsgKey?: string;
  errorTxtStyle?: StyleProp<TextStyle>;
  currencySymbol?: boolean;
  phoneInput?: boolean;
  standardInput?: boolean;
  noBorder?: boolean;
  /** A press opens the date sheet. */
  datePicker?: boolean;
  /** The same, without the calendar icon at the field's end. */
  dobPicker?: boolean;
  onDateSelect?: (date: Date) => void;
  setDob?: (date: Date) => void;
  onTextInputPress?: () => void;
  /** The label only shows while the field is focused or filled. */
  isUsedForReferralComp?: boolean;
  /** Converts typed, pasted or autofilled text to the value. `maxLength` applies to the result. */
  read?: (text: string) => string;
  testId?: string;
  ref?: Ref<ComponentRef<typeof TextInput>>;
}

export interface TextInputFieldProps<Form extends FieldValues> extends Omit<PlainFieldProps, 'defaultValue'> {
  /** With `control`: the field's name in the form. */
  name?: FieldPath<Form>;
  control?: Control<Form>;
  rules?: RegisterOptions<Form>;
  defaultValue?: string;
  onChangeCallback?: (text: string) => void;
}

/** The app's text field. With `control`, it belongs to a form. Otherwise the caller manages its value. */
export function TextInputField<Form extends FieldValues = FieldValues>({
  name,
  control,
  rules,
  defaultValue = '',
  onChangeCallback,
  ...props
}: TextInputFieldProps<Form>) {
  if (!name || !control) return <PlainField {...props} />;
  return (
    <Controller
      name={name}
      control={control}
      rules={rules}
      defaultValue={defaultValue as never}
      render={({ field, fieldState }) => (
        <PlainField
          // Forms ask for names, addresses and numbers, which the bank compares character by character.
          autoCorrect={false}
          {...props}
          value={field.value ?? ''}
          onChangeText={text => {
            field.onChange(text);
            if (text !== String(field.value ?? '')) onChangeCallback?.(text);
          }}
          onBlur={event => {
            field.onBlur();
            props.onBlur?.(event);
          }}
          errMsg={props.errMsg ?? fieldState.error?.message}
        />
      )}
    />
  );
}

function PlainField({
  value = '',
  onChangeText,
  label,
  errMsg,
  errorMsgKey,
  errorTxtStyle,
  accessibilityLabel,
  accessibilityHint = errMsg,
  editable = true,
  currencySymbol,
  phoneInput,
  standardInput,
  noBorder,
  datePicker,
  dobPicker,
  onDateSelect,
  setDob,
  onTextInputPress,
  isUsedForReferralComp,
  showEditable,
  searchInput,
  largeSize,
  goal,
  restrictType,
  isLabelSemiBold,
  isMonthlySipTextInputError,
  read,
  maxLength,
  testId,
  onFocus,
  onBlur,
  style,
  ref,
  ...input
}: PlainFieldProps) {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  const [pickerVisible, setPickerVisible] = useState(false);
  /** The last text since the field got the focus, before it was converted to upper case. */
  const [asTyped, setAsTyped] = useState('');
  // Keyboards on Android duplicate a word if the app changes its letters before it is complete. So the upper case only
  // shows once the field has lost the focus.
  const showsAsTyped = Platform.OS === 'android' && focused && asTyped.toUpperCase() === value;
  const shown = showsAsTyped ? asTyped : value;
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  useImperativeHandle(ref, () => inputRef.current!);
  const keepCaret = useSteadyCaret(inputRef, shown);
  useAccessibilityHint(inputRef, accessibilityHint);

  const name = accessibilityLabel ?? (typeof label === 'string' ? label : undefined);
  const filled = value !== '';
  const state: TextFieldState = {
    filled,
    focused,
    editable,
    showEditable,
    searchInput,
    largeSize,
    goal,
    restrictType,
    isLabelSemiBold,
    isMonthlySipTextInputError,
    hasError: Boolean(errMsg),
  };
  const showsLabel = label && (!isUsedForReferralComp || focused || filled);
  /** The label is inside the field, where the text will be. */
  const isLabelLowered = Boolean(showsLabel) && !focused && !filled && !restrictType;

  const isDateField = datePicker || dobPicker;
  const openPicker = () => setPickerVisible(true);
  const press = isDateField ? openPicker : onTextInputPress;

  const change = (typed: string) => {
    const isCode = input.autoCapitalize === 'characters';
    let text = isCode || input.keyboardType ? latinDigits(typed) : typed;
    // When a keyboard autocompletes an email address, it adds a space.
    if (input.keyboardType === 'email-address') text = text.trim();
    if (read) {
      text = read(text);
      // A text that is too long is rejected as a whole, since a part of it would be a different number. Shortening
      // always works.
      if (maxLength && text.length > maxLength && text.length > value.length) return;
    }
    setAsTyped(text);
    onChangeText?.(isCode ? text.toUpperCase() : text);
  };

  return (
    <>
      <FieldFrame
        name={name}
        errMsg={errMsg}
        errorMsgKey={errorMsgKey}
        errorTxtStyle={errorTxtStyle}
        borderColor={borderColor(state)}
        label={
          showsLabel && (
            <FieldLabel
              variant={labelVariant(state)}
              color={labelColor(state)}
              lowered={isLabelLowered}
              style={phoneInput && styles.phoneLabel}
            >
              {label}
            </FieldLabel>
          )
        }
        boxStyle={[
          currencySymbol && styles.currency,
          searchInput && !currencySymbol && !largeSize && styles.search,
          phoneInput && styles.phone,
          standardInput && styles.standard,
          noBorder && styles.borderless,
        ]}
        // Screen readers and the Tab key only find the text field itself.
        touch={{
          activeOpacity: 1,
          accessible: false,
          focusable: false,
          onPress: () => {
            press?.();
            if (!isDateField) inputRef.current?.focus();
          },
        }}
      >
        {currencySymbol && !largeSize && !isLabelLowered && (
          <Text
            variant="text18"
            color={editable || !showEditable ? 'primaryText' : 'greyText'}
            style={styles.rupee}
            aria-hidden
          >
            ₹
          </Text>
        )}
        <TextInput
          accessibilityLabel={name}
          accessibilityHint={accessibilityHint}
          placeholderTextColor={colors.greyText}
          // Otherwise a finger on the field that scrolls the form a little also presses the field on an iPhone.
          rejectResponderTermination={false}
          {...input}
          placeholder={isLabelLowered ? undefined : input.placeholder}
          ref={inputRef}
          value={shown}
          maxLength={read ? undefined : maxLength}
          onChange={keepCaret}
          onChangeText={change}
          // A date is chosen in a sheet. If the field were editable, the keyboard would open under it.
          editable={editable && !isDateField}
          // At the end of a press, not at its start: a finger that scrolls the form also touches the field.
          onPress={press}
          onFocus={event => {
            setFocused(true);
            setAsTyped('');
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.text,
            { color: colors[textColor(state)] },
            largeSize && noBorder && styles.large,
            style,
          ]}
          {...testID(testId)}
        />
        {datePicker && (
          <FontIcon
            name="calendar-day"
            type="light"
            size={scale(20)}
            color={colors.primaryColor}
            onPress={openPicker}
            accessibilityLabel={t('reports.select_date')}
          />
        )}
      </FieldFrame>
      {isDateField && (
        <DatePickerModal
          dobPicker
          isVisible={pickerVisible}
          initialDate={value}
          onClose={() => setPickerVisible(false)}
          onDateSelect={onDateSelect ?? setDob}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    ...font('medium'),
    fontSize: scale(16),
  },
  large: { ...font('bold'), fontSize: scale(32), textAlign: 'center' },
  rupee: { marginLeft: -scale(10) },
  currency: { paddingLeft: scale(27), paddingRight: spacing.spacing25 },
  search: { height: scale(40), backgroundColor: colors.transparent },
  phone: { width: '100%', height: scale(50), paddingLeft: scale(84) },
  phoneLabel: { left: scale(84) },
  standard: { borderWidth: 0, paddingHorizontal: 0, backgroundColor: colors.transparent },
  borderless: { borderWidth: 0, padding: spacing.spacing2, backgroundColor: colors.transparent },
});
