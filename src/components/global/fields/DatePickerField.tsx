import { type ReactNode, useState } from 'react';
import {
  type Control,
  Controller,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
} from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import FontIcon from '../pictures/FontIcon';
import { DatePickerModal, type DatePickerModalProps } from '../sheets/DatePickerModal';
import { Text } from '../Text';
import { type ColorName, colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { FieldFrame, FieldLabel } from './FieldFrame';
import { EMPTY_BORDER } from './textFieldStyle';

/** Other properties go to the date sheet. */
interface PlainFieldProps
  extends Omit<DatePickerModalProps, 'isVisible' | 'onClose' | 'initialDate' | 'dobPicker'> {
  label?: ReactNode;
  /** The date as displayed. */
  value?: string;
  errMsg?: string;
  errorMsgKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
  showCalendarIcon?: boolean;
  onPressCallback?: () => void;
}

interface DatePickerFieldProps<Form extends FieldValues> extends PlainFieldProps {
  /** The form of the field, and the field's name in it. The form stores the date as "05/11/1990". */
  control?: Control<Form>;
  name?: FieldPath<Form>;
  rules?: RegisterOptions<Form>;
  defaultValue?: string;
}

/**
 * A past date, chosen on a wheel. With `control`, the field belongs to a form. Otherwise the caller manages its value.
 */
export function DatePickerField<Form extends FieldValues = FieldValues>({
  control,
  name,
  rules,
  defaultValue = '',
  ...props
}: DatePickerFieldProps<Form>) {
  if (!control || !name) return props.onDateSelect ? <PlainField {...props} /> : null;
  return (
    <Controller
      control={control}
      name={name}
      rules={rules}
      defaultValue={defaultValue as never}
      render={({ field, fieldState }) => (
        <PlainField
          {...props}
          value={field.value}
          onDateSelect={date => field.onChange(formatDateWithCustomFormat(date, dateFormats.DDMMYYYY_SLASH))}
          errMsg={props.errMsg ?? fieldState.error?.message}
        />
      )}
    />
  );
}

function PlainField({
  label,
  value,
  errMsg,
  errorMsgKey,
  containerStyle,
  showCalendarIcon = true,
  onPressCallback,
  ...sheet
}: PlainFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const color: ColorName = value ? 'grayBlack' : 'greyText';
  const open = () => {
    setIsOpen(true);
    onPressCallback?.();
  };
  return (
    <>
      <FieldFrame
        errMsg={errMsg}
        errorMsgKey={errorMsgKey}
        name={typeof label === 'string' ? label : undefined}
        style={containerStyle}
        borderColor={errMsg ? 'balanceRedColor' : value ? 'grayBlack' : EMPTY_BORDER}
        label={
          value && label && <FieldLabel color={errMsg ? 'balanceRedColor' : 'grayBlack'}>{label}</FieldLabel>
        }
        touch={{ accessibilityRole: 'button', onPress: open }}
      >
        <Text variant="text16M" color={color} numberOfLines={1} flex={1}>
          {value || label}
        </Text>
        {showCalendarIcon && (
          <FontIcon name="calendar-day" type="light" size={scale(20)} color={colors[color]} />
        )}
      </FieldFrame>
      <DatePickerModal
        dobPicker
        {...sheet}
        isVisible={isOpen}
        initialDate={value}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
