import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

interface InstructionPanelProps {
  title: string;
  lines: string[];
  /** Illustrates the instructions. */
  children: ReactNode;
}

/** How to take a picture that the bank will accept. */
export const InstructionPanel = ({ title, lines, children }: InstructionPanelProps) => (
  <Box style={styles.panel}>
    <Text variant="text14SB" color="primaryText">
      {title}
    </Text>
    {lines.map(line => (
      <Text key={line} variant="text12" color="primaryText">
        {line}
      </Text>
    ))}
    <Box alignItems="center" marginTop="spacing8">
      {children}
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  panel: {
    gap: spacing.spacing8,
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.secondaryBg,
  },
});
