import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { Text } from '../Text';
import testID from '../testID';
import { type ColorName, colors } from '../theme/colors';
import { borderRadii, spacing } from '../theme/spacing';

const TONES = {
  info: { background: 'infoBackgroundColor', text: 'primaryText', icon: 'infoTextColor' },
  warning: { background: 'warningBackgroundColor', text: 'primaryText', icon: 'warning_800' },
  caution: { background: 'disclaimerBg', text: 'disclaimerText', icon: 'disclaimerText' },
  error: { background: 'errorBackground', text: 'error', icon: 'error' },
} as const satisfies Record<string, Record<'background' | 'text' | 'icon', ColorName>>;

interface NoteProps {
  tone?: keyof typeof TONES;
  hasIcon?: boolean;
  /** The text. Parts of it may be bold. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testIdKey?: string;
}

/** A short text on a coloured background, to explain or warn. */
export const Note = ({ tone = 'info', hasIcon, children, style, testIdKey }: NoteProps) => (
  <Box backgroundColor={TONES[tone].background} style={[styles.note, style]}>
    {hasIcon && (
      <FontIcon name="info-circle" size={16} color={colors[TONES[tone].icon]} style={styles.icon} />
    )}
    <Text variant="text12" color={TONES[tone].text} flexShrink={1} {...testID(testIdKey)}>
      {children}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: spacing.spacing8,
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
  },
  icon: { flexShrink: 0 },
});
