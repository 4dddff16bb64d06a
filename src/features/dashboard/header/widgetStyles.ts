import { StyleSheet } from 'react-native';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';

/** What the cards of the header's lower row have in common. */
export const widgetStyles = StyleSheet.create({
  card: {
    minHeight: scale(108),
    padding: scale(14),
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.mainBackground,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
