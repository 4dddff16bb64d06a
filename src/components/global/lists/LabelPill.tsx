/*
 * Wraps a label in a padded, rounded box whose colours, text variant and styles can each be
 * replaced by the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import type { ColorName } from '../theme/colors';
import { borderRadii, spacing } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface LabelPillProps {
  /**
   * Ends up inside a `Text`, so it has to be something that a text can contain.
   */
  label: ReactNode;
  backgroundColor?: ColorName;
  textVariant?: TextVariant;
  textColor?: ColorName;
  /**
   * Set on the pill's outer box, not on the text inside it.
   */
  textTestId?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A pill: a short text on a coloured background, as wide as the text. */
export const LabelPill = ({
  label,
  backgroundColor = 'lightTertiaryViolet',
  textVariant = 'text14M',
  textColor = 'inProgressStatusText',
  textTestId,
  textStyle,
  containerStyle,
}: LabelPillProps) => (
  <Box backgroundColor={backgroundColor} style={[styles.pill, containerStyle]} {...testID(textTestId)}>
    <Text variant={textVariant} color={textColor} style={textStyle}>
      {label}
    </Text>
  </Box>
);

/**
 * `alignSelf` keeps a column parent from stretching the pill to its full width. `containerStyle`
 * comes later in the style array, so it can override this and the paddings.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: spacing.spacing2,
    paddingHorizontal: spacing.spacing8,
    borderRadius: borderRadii.radius12,
  },
});
