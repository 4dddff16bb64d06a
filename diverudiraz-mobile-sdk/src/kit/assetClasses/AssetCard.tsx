/*
 * Draws one card with a label, a count and a balance above a darker bar. `config` decides the look
 * and what is shown: the bar holds either the share of the net worth or an information text, and a
 * change chip and a trend icon are optional. The numbers come from the caller, and the share is
 * worked out here from `totalBalance` and `networth`. The whole card is one button.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';
import { getPercentage } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Chip } from '../text/Chip';
import { Info } from '../text/Info';
import { Price } from '../text/Price';
import { Contribution } from './Contribution';

export interface AssetCardStyle {
  /**
   * A name in the theme. `Box` and `Text` take such names directly, but the `Pressable` needs a
   * real colour, hence `colorOf`.
   */
  primaryColor: ColorName;
  /** The colour of the bar at the bottom. */
  primaryDarkColor: ColorName;
  textColor: ColorName;
  /**
   * A plain colour value, unlike the names above, as is `progressBackgroundColor`.
   */
  progressColor: string;
  progressBackgroundColor: string;
  /** Adds a progress bar with the share of the net worth. */
  showProgressBar?: boolean;
  /**
   * Controls both the chip on the upper edge and the trend icon.
   */
  showPercentageChange?: boolean;
}

interface AssetCardProps {
  config: AssetCardStyle;
  /**
   * What the balance is compared with for the progress bar. Without `showProgressBar` it has no
   * effect.
   */
  networth?: number;
  label?: string;
  /**
   * Shown in brackets after the label: "Deposits" with 2 gives "Deposits (2)".
   */
  count?: number;
  totalBalance?: number;
  percentageChange?: number;
  onPress?: () => void;
  /** The balance is hidden unless this is false. */
  hideBalance?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * The label's test id is built from this and the label, while the price's id uses the label
   * alone. If the caller passes a translated label, both ids change with the language.
   */
  testId?: string;
}

/** One class of accounts, and its share of the net worth. */
export function AssetCard({
  config,
  networth = 1,
  label = '',
  count = 0,
  totalBalance = 0,
  percentageChange = 0,
  onPress,
  hideBalance = true,
  style,
  testId = TestID.assetCard,
}: AssetCardProps) {
  const texts = useTranslations();
  const { theme } = useSdkTheme();
  const { trendUp, trendDown } = getIcons();
  const { textColor, showPercentageChange } = config;
  const Trend = totalBalance < 0 ? trendDown : trendUp;
  // The chip sits 8 above the card's upper edge, so the card must not clip its content, and its
  // parent has to leave room above. As nothing is clipped, the bar at the bottom rounds its own
  // lower corners by 20 to match the card.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.card, { backgroundColor: colorOf(theme, config.primaryColor) }, style]}
      {...getTestIdProps(testId)}
    >
      {showPercentageChange && (
        <Box position="absolute" top={-8} left={16} zIndex={1}>
          <Chip label={percentageChange} />
        </Box>
      )}
      {/* All cards of a row are as high as the highest one, so this grows to keep the bar at the bottom. */}
      <Box flexDirection="row" flexGrow={1} alignItems="center" justifyContent="space-between" padding={20}>
        <Box flexShrink={1} gap={4}>
          <Text color={textColor} {...getTestIdProps(`${testId}_${label}`)}>
            {`${label} (${count})`}
          </Text>
          <Price
            amount={totalBalance}
            currency={texts.currencySymbol}
            labelColor={textColor}
            hide={hideBalance}
            testId={`${label}_${TestID.price}`}
          />
        </Box>
        {showPercentageChange && <Trend />}
      </Box>
      <Box
        paddingHorizontal={20}
        borderBottomLeftRadius={20}
        borderBottomRightRadius={20}
        backgroundColor={config.primaryDarkColor}
      >
        {config.showProgressBar ? (
          <Contribution
            percentage={getPercentage(totalBalance, networth)}
            progressColor={config.progressColor}
            progressBackgroundColor={config.progressBackgroundColor}
            textColor={textColor}
          />
        ) : (
          <Info text={texts.someInfo} textColor={textColor} />
        )}
      </Box>
    </Pressable>
  );
}

/**
 * The skeleton cards are 300 wide as well, so the row doesn't shift when the data arrives. A
 * caller's `style` can replace the width.
 */
const styles = StyleSheet.create({ card: { width: 300, borderRadius: 20 } });
