import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import type { ColorName } from '../theme/colors';
import { spacing } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface LabelValueProps {
  label: string;
  /** Follows the label: what explains it. */
  labelEnd?: ReactNode;
  /** A text in the usual look, or an element as it is. */
  value: ReactNode;
  /** The value stands at the other end of the label's line, not below it. */
  isBeside?: boolean;
  /** Both stand at the right edge: the last of several in a row. */
  isLast?: boolean;
  valueVariant?: TextVariant;
  valueColor?: ColorName;
  labelTestId?: string;
  valueTestId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A figure or a fact, and what it is. */
export const LabelValue = ({
  label,
  labelEnd,
  value,
  isBeside,
  isLast,
  valueVariant = 'text14SB',
  valueColor = 'primaryText',
  labelTestId,
  valueTestId,
  style,
}: LabelValueProps) => (
  <Box style={[isBeside ? styles.beside : styles.over, isLast && styles.last, style]}>
    <Box style={[styles.label, isBeside && styles.labelBeside]}>
      <Text variant="text12" color="darkGrayText" {...testID(labelTestId)}>
        {label}
      </Text>
      {labelEnd}
    </Box>
    {typeof value === 'object' ? (
      value
    ) : (
      <Text
        variant={valueVariant}
        color={valueColor}
        flexShrink={1}
        textAlign={isBeside || isLast ? 'right' : undefined}
        {...testID(valueTestId)}
      >
        {value}
      </Text>
    )}
  </Box>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing4 },
  over: { gap: spacing.spacing2 },
  beside: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spacing.spacing16,
  },
  // A long value takes new lines before its label does.
  labelBeside: { flexShrink: 0, maxWidth: '50%' },
  last: { flexShrink: 1, alignItems: 'flex-end' },
});
