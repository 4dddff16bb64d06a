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
  /** Shown after the label, for example an icon that explains it. */
  labelEnd?: ReactNode;
  /** A text in the usual style, or an element that is shown unchanged. */
  value: ReactNode;
  /** Puts the value at the end of the label's line instead of below it. */
  isBeside?: boolean;
  /** Aligns both to the right: the last one in a row. */
  isLast?: boolean;
  valueVariant?: TextVariant;
  valueColor?: ColorName;
  labelTestId?: string;
  valueTestId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A label with its value. */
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
  // When there is too little room, the value wraps before its label does.
  labelBeside: { flexShrink: 0, maxWidth: '50%' },
  last: { flexShrink: 1, alignItems: 'flex-end' },
});
