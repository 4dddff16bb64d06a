/*
 * Draws a translated label on a horizontal gradient, in one of four shapes chosen by `variant`.
 * The shared badge style is applied first and the shape second, so a shape that sets its own
 * padding overrides the shared one. Only the `card` shape is positioned absolutely; the others
 * take up room in the layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { colors } from '../theme/colors';
import { spacing } from '../theme/spacing';

type Variant = 'card' | 'header' | 'recommendedBadge' | 'noneBottomBadge';

interface RecommendedBadgeProps {
  variant?: Variant;
  testKey?: string;
}

/** The yellow tag of a fund that the bank recommends. On a card it hangs from the top edge. */
export function RecommendedBadge({ variant = 'card', testKey }: RecommendedBadgeProps) {
  const { t } = useTranslation();
  // A card's badge takes no room itself, so the empty box before it moves the content that follows
  // down a little. The gradient starts at 0.3 of the width: the part to the left of that has the
  // plain start colour.
  return (
    <>
      {variant === 'card' && <Box height={spacing.spacing8} />}
      <LinearGradient
        colors={[colors.yellowGradientStart, colors.yellowGradientEnd]}
        start={{ x: 0.3, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.badge, shapes[variant] ?? shapes.card]}
        {...testID(testKey)}
      >
        <Text variant="text8SB" color="primaryText">
          {t('common.recommended')}
        </Text>
      </LinearGradient>
    </>
  );
}

const roundedBelow = (radius: number): ViewStyle => ({
  borderBottomLeftRadius: radius,
  borderBottomRightRadius: radius,
});

/**
 * In `header`, the single corner's radius of 0 wins over the general `borderRadius`, which leaves
 * three round corners. `recommendedBadge` and `noneBottomBadge` differ only in the margin below.
 */
const shapes = StyleSheet.create<Record<Variant, ViewStyle>>({
  card: { position: 'absolute', top: 0, left: spacing.spacing20, ...roundedBelow(spacing.spacing10) },
  header: { borderRadius: spacing.spacing4, borderBottomLeftRadius: 0, marginBottom: spacing.spacing4 },
  recommendedBadge: {
    paddingVertical: spacing.spacing4,
    marginBottom: spacing.spacing4,
    ...roundedBelow(spacing.spacing8),
  },
  noneBottomBadge: { paddingVertical: spacing.spacing4, ...roundedBelow(spacing.spacing8) },
});

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing5,
  },
});
