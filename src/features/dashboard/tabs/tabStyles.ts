import { StyleSheet } from 'react-native';
import { spacing } from '#/components/global/theme/spacing';

/** What the tabs below the header have in common. */
export const tabStyles = StyleSheet.create({
  page: { paddingHorizontal: spacing.spacing20, paddingVertical: spacing.spacing20 },
});
