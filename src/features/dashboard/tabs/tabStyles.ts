import { StyleSheet } from 'react-native';
import { spacing } from '#/components/global/theme/spacing';

/** Shared styles of the tabs below the header. */
export const tabStyles = StyleSheet.create({
  page: { paddingHorizontal: spacing.spacing20, paddingVertical: spacing.spacing20 },
});
