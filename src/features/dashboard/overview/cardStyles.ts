import { StyleSheet } from 'react-native';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

/** What the overview's cards have in common. */
export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: spacing.spacing20,
    marginVertical: spacing.spacing10,
    padding: scale(16),
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.mainBackground,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
});
