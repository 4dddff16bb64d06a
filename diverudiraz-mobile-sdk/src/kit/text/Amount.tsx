/*
 * Draws an amount of money with its sign, in red or green. One test of the value decides both the
 * sign and the default colour; the digits are formatted separately.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { formatCurrency, isNumberNegative } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface AmountProps {
  /** In rupees. */
  value?: number;
  style?: StyleProp<TextStyle>;
  color?: ColorName;
  testID?: string;
}

/** The amount of a transaction: "- ₹250.00". It shows even while the customer hides their balances. */
export function Amount({ value = 0, style, color, testID = TestID.amount }: AmountProps) {
  const { currencySymbol } = useTranslations();
  // The sign is written by hand below, so hyphens are stripped from the formatted number: -250
  // gives "-", a no-break space, the symbol and "250.00", without a second minus.
  const isNegative = isNumberNegative(value);
  return (
    <Text
      font="semibold"
      color={color ?? (isNegative ? 'DESTRUCTIVE.500' : 'SUCCESS.500')}
      style={style}
      {...getTestIdProps(testID)}
    >
      {`${isNegative ? '-' : '+'}\u00a0${currencySymbol}${formatCurrency(value).replaceAll('-', '')}`}
    </Text>
  );
}
