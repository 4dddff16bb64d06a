/*
 * Draws a card with a count and a label, a caption, the total and an optional change chip. `type`
 * selects just the caption, through `assetCaption`, and the sign of `percentageChange` selects the
 * background. The component keeps no state, and the card as a whole takes the press; the arrow is
 * a plain picture with its own test id.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { isNumberNegative } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Chip } from '../text/Chip';
import { Price } from '../text/Price';
import { assetCaption } from './assetCaption';

interface AssetCardVerticalProps {
  label?: string;
  /**
   * Put before the label to form the title, so 2 and "Deposits" give "2 Deposits".
   */
  count?: number;
  totalBalance?: number;
  /**
   * Colours the card even if `showPercentage` is false: -1.5 gives the destructive tint, 1.5 the
   * primary one.
   */
  percentageChange?: number;
  showPercentage?: boolean;
  onPress?: () => void;
  type?: string;
  /**
   * The balance is visible unless this is true, the reverse of `AssetCard`, where leaving it out
   * hides the balance.
   */
  hideBalance?: boolean;
}

/** The accounts of one kind and their total, on a card as wide as the screen. */
export function AssetCardVertical({
  label = '',
  count = 0,
  totalBalance = 0,
  percentageChange = 0,
  showPercentage = true,
  onPress,
  type,
  hideBalance = false,
}: AssetCardVerticalProps) {
  const texts = useTranslations();
  const { PRIMARY, DESTRUCTIVE } = useSdkTheme().theme.colors;
  const { ArrowRightColorPrimaryShade: Arrow } = getIcons();
  // Doubles as the title's test id, which therefore changes with the count and the label.
  const title = `${count} ${label}`;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: isNumberNegative(percentageChange) ? DESTRUCTIVE[50] : PRIMARY[50] },
      ]}
      {...getTestIdProps(TestID.assetCardVerticalClick)}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={8}>
        <Box flexShrink={1}>
          <Text font="semibold" size="medium" {...getTestIdProps(title)}>
            {title}
          </Text>
        </Box>
        <Box {...getTestIdProps(TestID.infoIconClick)}>
          <Arrow />
        </Box>
      </Box>
      <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(texts.totalCurrentValue)}>
        {texts[assetCaption(type)]}
      </Text>
      <Price
        amount={totalBalance}
        currency={texts.currencySymbol}
        labelColor="NEUTRAL.900"
        hide={hideBalance}
        testId={TestID.price}
      />
      {showPercentage && <Chip label={percentageChange} />}
    </Pressable>
  );
}

/**
 * No width is set, so the card takes the width that its parent's layout gives it.
 */
const styles = StyleSheet.create({ card: { padding: 16, gap: 4, borderRadius: 16 } });
