import { StyleSheet } from 'react-native';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

/** Shared styles of the overview's cards. */
export const cardStyles = StyleSheet.create({
  card: {
    ...cardFrame,
    marginHorizontal: spacing.spacing20,
    marginVertical: spacing.spacing10,
    padding: spacing.spacing14,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
});
