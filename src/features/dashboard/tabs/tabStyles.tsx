import { StyleSheet, View } from 'react-native';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';

/** What the tabs below the header have in common. */
export const tabStyles = StyleSheet.create({
  page: { paddingHorizontal: spacing.spacing20, paddingVertical: spacing.spacing20 },
  gap: { height: scale(16) },
});

export const CardGap = () => <View style={tabStyles.gap} />;
