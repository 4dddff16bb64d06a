/*
 * Sets an optional icon and a label side by side on a small tinted background.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

interface TagProps {
  /**
   * Placed inside a Text, so a plain string is fine here.
   */
  label: ReactNode;
  /**
   * Placed outside the Text, so it must be an element; React Native rejects a bare string there.
   */
  icon?: ReactNode;
  testKey?: string;
}

/** A tag on a fund's card, with the kind of the fund. */
export const Tag = ({ label, icon, testKey }: TagProps) => (
  <Box style={styles.tag}>
    {icon}
    <Text variant="text12M" color="greyText" {...testID(testKey)}>
      {label}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing4,
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing2,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.text_100,
  },
});
