import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { convertNumberToWords } from '#/core/amountInWords';
import { addCurrency, currencyFormatter } from '#/core/money';
import { Box } from '../Box';
import { InSight } from '../InSight';
import { Text } from '../Text';
import testID from '../testID';
import { amountAfter, numberOfAmount } from './amount';
import { ProblemText } from './ProblemText';
import { TextInputField, type TextInputFieldProps } from './TextInputField';

interface AmountFieldProps
  extends Pick<
    TextInputFieldProps<never>,
    'editable' | 'showEditable' | 'goal' | 'testId' | 'onFocus' | 'onBlur'
  > {
  label: string;
  /** In rupees; 0 is an empty field. */
  value: number;
  /** Hears each change of the text; of one that is refused, the amount as it was. */
  onChange: (amount: number) => void;
  /** More can't be typed. */
  largest?: number;
  /** In the middle of the page, without a box. */
  isLarge?: boolean;
  /** Spells the amount out below the field. */
  inWords?: boolean;
  /** What may be typed … */
  hint?: string;
  /** … and in its place, what is wrong with the amount. `limitBrokenBy` finds out. */
  error?: string;
  labelTestId?: string;
  messageTestId?: string;
  /** Joined to the field's lower edge. */
  children?: ReactNode;
}

/** Takes an amount of money, and sets its commas while it is typed. */
export function AmountField({
  label,
  value,
  onChange,
  largest,
  isLarge,
  inWords,
  hint,
  error,
  labelTestId,
  messageTestId,
  children,
  onBlur,
  ...field
}: AmountFieldProps) {
  const { t } = useTranslation();
  // A point stays where it was typed, or the paise behind it would become rupees.
  const [pointedAt, setPointedAt] = useState<number>();
  const type = (typed: string) => {
    const amount = amountAfter(typed, value, largest);
    setPointedAt(numberOfAmount(typed)?.includes('.') ? amount : undefined);
    onChange(amount);
  };
  const look = isLarge
    ? { largeSize: true, noBorder: true, placeholder: '₹0' }
    : { label, currencySymbol: true };
  const textAlign = isLarge ? 'center' : 'left';
  const digits = value ? currencyFormatter(value) + (value === pointedAt ? '.' : '') : '';
  const words = inWords && value ? convertNumberToWords(value) : '';
  const message = { variant: 'text12', textAlign, marginTop: 'spacing6', ...testID(messageTestId) } as const;
  return (
    <Box>
      {isLarge && (
        <Text variant="text14" color="greyText" textAlign="center" {...testID(labelTestId)}>
          {label}
        </Text>
      )}
      <TextInputField
        accessibilityLabel={label}
        accessibilityHint={error}
        value={isLarge ? addCurrency(digits) : digits}
        onChangeText={type}
        onBlur={event => {
          setPointedAt(undefined);
          onBlur?.(event);
        }}
        keyboardType="number-pad"
        returnKeyType="done"
        {...look}
        {...field}
      />
      {children}
      {words !== '' && (
        <Text variant="text12" color="greyText" textAlign={textAlign} marginTop="spacing6">
          {t('diy.rupeesTitle', { ammounInText: words })}
        </Text>
      )}
      {error ? (
        <InSight>
          <ProblemText field={label} color="balanceRedColor" {...message}>
            {error}
          </ProblemText>
        </InSight>
      ) : (
        hint && (
          <Text color="lightPlaceHolder" {...message}>
            {hint}
          </Text>
        )
      )}
    </Box>
  );
}
