import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';

interface InfoBoxProps {
  text: string;
  variant?: 'info' | 'warning' | 'error';
  leftElement?: ReactNode;
  showInfoIcon?: boolean;
}

/** A note on a coloured background. */
export const InfoBox = ({ text, variant = 'info', leftElement, showInfoIcon }: InfoBoxProps) => {
  const color = `${variant}TextColor` as const;
  return (
    <Box backgroundColor={`${variant}BackgroundColor`} style={styles.box}>
      {showInfoIcon && <InfoIcon width={20} height={20} color={colors[color]} />}
      {leftElement}
      <Text variant="text12SB" color={color} flex={1}>
        {text}
      </Text>
    </Box>
  );
};

const styles = StyleSheet.create({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing8,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
  },
});
