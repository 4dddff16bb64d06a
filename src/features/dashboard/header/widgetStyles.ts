import { StyleSheet } from 'react-native';
import { cardFrame } from '#/components/global/commonStyles';
import { scale } from '#/components/global/theme/scale';

/** What the cards of the header's lower row have in common. */
export const widgetStyles = StyleSheet.create({
  card: {
    ...cardFrame,
    minHeight: scale(108),
    padding: scale(14),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
