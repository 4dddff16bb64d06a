/*
 * Draws a wide, translucent violet button with an icon, a label and an arrow. Label and icon have
 * defaults, so a caller may pass only onPress.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LightColors } from '#/components/packages/palettes';
import { Text } from '#/components/packages/Text';
import { getTranslucentColor } from '../../format/colors';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons, type Icon } from '../icons';

interface CombinedTransactionsCardProps {
  /**
   * An empty string also gives way to the translated default, because the fallback tests for any
   * falsy value.
   */
  label?: string;
  icon?: Icon;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Also the stem of the label's own id: "card" gives "card_title".
   */
  testId?: string;
}

/** Leads to the transactions of all accounts together. */
export function CombinedTransactionsCard({
  label,
  icon,
  onPress,
  style,
  testId = TestID.combinedTransactionCard,
}: CombinedTransactionsCardProps) {
  const { viewCombinedTransactions } = useTranslations();
  const { CombinedTransactionEntryIcon, ViewTransactionsRightArrow: Arrow } = getIcons();
  const CardIcon = icon ?? CombinedTransactionEntryIcon;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.pill, style]}
      {...getTestIdProps(testId)}
    >
      <CardIcon />
      <Text
        font="semibold"
        size="medium"
        color="SHADES.WHITE_00"
        style={styles.label}
        {...getTestIdProps(`${testId}_title`)}
      >
        {label || viewCombinedTransactions}
      </Text>
      <Arrow width={6} height={13} />
    </Pressable>
  );
}

/**
 * The background is worked out once, when the module loads, from the light palette, so it doesn't
 * follow the theme. The height is a minimum so that the pill can grow with a label on two lines;
 * flexShrink lets that label wrap instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: 20,
    marginBottom: 32,
    paddingHorizontal: 12,
    // For a label on two lines, as on narrow phones.
    paddingVertical: 6,
    borderRadius: 20,
    backgroundColor: getTranslucentColor(LightColors.TERTIARY.VIOLET[500], 0.2),
  },
  label: { flexShrink: 1 },
});
