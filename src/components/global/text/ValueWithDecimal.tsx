import { getAfterDecimalValue, removeDecimal } from '#/core/money/money';
import { Text } from '../Text';
import testID from '../testID';
import type { ColorName } from '../theme/colors';
import type { TextVariant } from '../theme/textVariants';

interface ValueWithDecimalProps {
  /** The formatted amount: "₹1,25,000.50". */
  value: string;
  mainValueTextVariant?: TextVariant;
  decimalValueTextVariant?: TextVariant;
  mainValueTextColor?: ColorName;
  testIdKey?: string;
}

/** An amount whose paise are smaller than its rupees. */
export const ValueWithDecimal = ({
  value,
  mainValueTextVariant = 'text32SB',
  decimalValueTextVariant = 'text24SB',
  mainValueTextColor = 'primaryText',
  testIdKey,
}: ValueWithDecimalProps) => (
  <Text
    variant={mainValueTextVariant}
    color={mainValueTextColor}
    numberOfLines={1}
    adjustsFontSizeToFit
    {...testID(testIdKey)}
  >
    {removeDecimal(value)}
    <Text variant={decimalValueTextVariant} color={mainValueTextColor}>
      {getAfterDecimalValue(value)}
    </Text>
  </Text>
);
