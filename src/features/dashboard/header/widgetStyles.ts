import { StyleSheet } from 'react-native';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';

/** Shared styles of the cards in the header's lower row. */
export const widgetStyles = StyleSheet.create({
  card: {
    ...cardFrame,
    minHeight: scale(108),
    padding: scale(14),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
