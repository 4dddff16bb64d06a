/*
 * Draws an amount in one of several states, checked in a fixed order. Moving dots come first, then
 * the loading block, then the text that replaces a hidden amount, and last the amount itself or a
 * hyphen.
 */
import { Text as NativeText, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';
import { formatCurrency } from '../../format/numbers';
import { EnglishStrings } from '../../settings/strings';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface PriceProps {
  /** In rupees. If it isn't known, a hyphen is shown. */
  amount?: number | null;
  currency?: string;
  /** The colour of the whole amount, including its decimals. */
  labelColor?: ColorName;
  /** The customer hides their amounts. */
  hide?: boolean;
  /**
   * Leaves an empty grey block of 54 by 20 in place of the text. With showAnimatingDots the width
   * is left free, because the currency and the dots are drawn in it.
   */
  loading?: boolean;
  /** The amount is still on its way from the bank. */
  showAnimatingDots?: boolean;
  /** "custom" has smaller decimals. */
  mode?: 'custom' | 'simple';
  textStyle?: StyleProp<TextStyle>;
  /**
   * Can change the size or font of the decimals but not their colour, since labelColor is applied
   * after it.
   */
  decimalTextStyle?: StyleProp<TextStyle>;
  backgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * Loads the animation's JSON when a price first shows dots, not when this module is imported.
 */
const dots = () => require('#/assets/animations/movingDots.json');

/** An amount of money, "₹ 1,23,456.78". */
export function Price({
  amount,
  currency = EnglishStrings.currencySymbol,
  labelColor = 'SHADES.BLACK_100',
  hide = false,
  loading = false,
  showAnimatingDots = false,
  mode = 'custom',
  textStyle,
  decimalTextStyle,
  backgroundColor,
  style,
  testId = TestID.price,
}: PriceProps) {
  const { viewBalance } = useTranslations();
  const { theme } = useSdkTheme();
  // Compares with undefined and null because 0 is a known amount and must keep its digits.
  const isKnown = amount !== undefined && amount !== null;
  // "1,23,456.78" splits into "1,23,456" and "78"; a result without a point gets "00" as its
  // decimals.
  const [whole, decimals = '00'] = formatCurrency(amount).split('.');
  const textProps = { font: 'semibold', size: 'h5', color: labelColor, style: textStyle } as const;
  // False in simple mode, which a style array ignores, so the decimals then inherit the look of
  // the whole part.
  const smaller = mode === 'custom' && [theme.fonts.semibold, theme.style.paragraph.small];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      justifyContent="center"
      backgroundColor={loading ? 'NEUTRAL.200' : backgroundColor}
      style={[style, loading && { width: showAnimatingDots ? undefined : 54, height: 20 }]}
      {...getTestIdProps(testId)}
    >
      {showAnimatingDots ? (
        <>
          <Text {...textProps} {...getTestIdProps(testId)}>
            {currency}
          </Text>
          <LottieAnimation document={dots()} style={{ width: 140, height: 28 }} />
        </>
      ) : (
        !loading && (
          <Text {...textProps} {...getTestIdProps(testId)}>
            {hide ? viewBalance : `${currency}\u00a0${isKnown ? whole : '-'}`}
            {!hide && isKnown && (
              <NativeText style={[smaller, decimalTextStyle, { color: colorOf(theme, labelColor) }]}>
                {`.${decimals}`}
              </NativeText>
            )}
          </Text>
        )
      )}
    </Box>
  );
}
