/*
 * Draws one pressable card for a kind of account: icon, count and label on top, then a dashed
 * line, a caption and the total. The `type` picks both the icon and, through assetCaption, the
 * caption. `expanded` changes the width and also where the percentage chip goes. The card keeps no
 * state; what a press does is up to the caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { getFontScale } from '#/components/packages/fontScale';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { useWindowSize } from '#/platform/window';
import { getCardElevationStyle } from '../../format/colors';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { SdkDashedLine } from '../lists/SdkDashedLine';
import { Chip } from '../text/Chip';
import { Price } from '../text/Price';
import { AssetTypesCardShimmer } from './AssetTypesCardShimmer';
import { assetCaption } from './assetCaption';

interface AssetTypesCardProps {
  /**
   * Goes into the test IDs of the title, caption and price, which tells the cards of one list
   * apart in UI tests.
   */
  label?: string;
  count?: number;
  totalBalance?: number;
  percentageChange?: number;
  /**
   * When false, `percentageChange` is ignored and no chip is drawn.
   */
  showPercentageChange?: boolean;
  onPressed?: () => void;
  loading?: boolean;
  /** CURRENT, SAVINGS, EQUITIES, ETF */
  type?: string;
  /** The balance is hidden unless this is false. */
  hideBalance?: boolean;
  /** For the only card of its class, which is as wide as the screen. */
  expanded?: boolean;
  testId?: string;
}

/** The accounts of one kind and their total. */
export function AssetTypesCard({
  label = '',
  count = 0,
  totalBalance = 0,
  percentageChange = 0,
  showPercentageChange = true,
  onPressed,
  loading,
  type,
  hideBalance = true,
  expanded = false,
  testId = TestID.assetTypesCard,
}: AssetTypesCardProps) {
  const texts = useTranslations();
  const { NEUTRAL } = useSdkTheme().theme.colors;
  // Leaves 16 on each side of the screen.
  const maxWidth = useWindowSize().width - 32;
  // A compact card grows with the system's text size but stays within the screen. With a window of
  // 390 the limit is 358: a font scale of 1 gives 220, and a scale of 2 gives 358 instead of 440.
  const width = expanded ? maxWidth : Math.min(220 * getFontScale(), maxWidth);
  const { Current, Savings, Equities, ArrowRightColorPrimaryShade: Arrow } = getIcons();
  if (loading) return <AssetTypesCardShimmer />;
  // A missing type becomes '', which has no entry, so the result is undefined and the card has no
  // icon. The same holds for ETF.
  const KindIcon = { CURRENT: Current, SAVINGS: Savings, EQUITIES: Equities }[type ?? ''];
  // Built once and placed in one of two spots: beside the price on an expanded card, below it on a
  // compact one. When it is false, React renders nothing.
  const chip = showPercentageChange && <Chip label={percentageChange} />;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPressed}
      style={[styles.card, getCardElevationStyle(), { width, backgroundColor: NEUTRAL[100] }]}
      {...getTestIdProps(testId)}
    >
      <Box flexDirection="row" alignItems="center" gap={8}>
        {KindIcon && <KindIcon width={24} height={24} />}
        <Box flex={1}>
          <Text font="semibold" numberOfLines={2} {...getTestIdProps(`${testId}_${label}`)}>
            {`${count} ${label}`}
          </Text>
        </Box>
        <Arrow />
      </Box>
      <SdkDashedLine style={{ marginTop: 8 }} />
      <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(`${label}_${TestID.totalCurrentTitle}`)}>
        {texts[assetCaption(type)]}
      </Text>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Price
          amount={totalBalance}
          currency={texts.currencySymbol}
          labelColor="NEUTRAL.900"
          hide={hideBalance}
          testId={`${label}_${TestID.price}`}
        />
        {expanded && chip}
      </Box>
      {!expanded && chip}
    </Pressable>
  );
}

/**
 * A minimum rather than a fixed height lets the card grow for a label of two lines or for large
 * text.
 */
const styles = StyleSheet.create({ card: { minHeight: 124, padding: 16, gap: 4, borderRadius: 16 } });
