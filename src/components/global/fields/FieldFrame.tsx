import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { notEmptyString } from '#/core/validation/checks';
import { useAccessibilityHint } from '#/platform/accessibilityHint';
import { Box, type BoxProps } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { Text, type TextOptions } from '../Text';
import testID from '../testID';
import { type ColorName, colors } from '../theme/colors';
import { lineWidth, scale } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';
import { ErrorText } from './ErrorText';

/** Other properties go to the outer box. */
interface FieldFrameProps extends Omit<BoxProps, 'borderColor'> {
  /** The label on the border, once the field has a value. */
  label?: ReactNode;
  /** The field's name. Screen readers say it before the error. */
  name?: string;
  borderColor: ColorName;
  errMsg?: string;
  errorMsgKey?: string;
  errorTxtStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  /** The properties of the box as a button. */
  touch: TouchableOpacityProps;
  children: ReactNode;
}

/** The common look of all form fields: a box with an outline, a label on the outline, and an error below. */
export function FieldFrame({
  label,
  name,
  borderColor,
  errMsg,
  errorMsgKey,
  errorTxtStyle,
  boxStyle,
  touch,
  children,
  ...box
}: FieldFrameProps) {
  const control = useRef<ComponentRef<typeof TouchableOpacity>>(null);
  useAccessibilityHint(control, touch.accessible === false ? undefined : errMsg);
  return (
    <Box {...box}>
      <TouchableOpacity
        ref={control}
        accessibilityHint={errMsg}
        {...touch}
        style={[styles.box, { borderColor: colors[borderColor] }, boxStyle]}
      >
        {label}
        {children}
      </TouchableOpacity>
      {notEmptyString(errMsg) && (
        <ErrorText
          field={name}
          variant="text14"
          color="balanceRedColor"
          marginTop="spacing4"
          style={errorTxtStyle}
          {...testID(errorMsgKey)}
        >
          {errMsg}
        </ErrorText>
      )}
    </Box>
  );
}

interface FieldLabelProps extends TextOptions {
  /** Inside the box, where the text will be. */
  lowered?: boolean;
}

export const FieldLabel = ({ lowered = false, style, ...text }: FieldLabelProps) => (
  <Text
    variant="text12"
    numberOfLines={1}
    {...text}
    style={[styles.label, lowered ? styles.lowered : styles.raised, style]}
  />
);

/** The arrow at the end of a select field. */
export const SelectArrow = ({ color }: { color: ColorName }) => (
  <FontIcon name="angle-down" type="light" size={scale(28)} color={colors[color]} style={styles.arrow} />
);

/** The box shrinks when the font size grows. Below this height, the label would cover it. */
const MIN_HEIGHT = 40;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    height: scale(56),
    minHeight: MIN_HEIGHT,
    paddingHorizontal: spacing.spacing15,
    borderWidth: lineWidth,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.mainBackground,
  },
  label: {
    position: 'absolute',
    left: scale(12),
    maxWidth: '90%',
    paddingHorizontal: scale(4),
    // Room for the marks above and below the letters of Indian scripts, which would otherwise be cut off.
    paddingVertical: scale(2),
    backgroundColor: colors.mainBackground,
  },
  // Centred on the border at any font size. If it were lower, it would cover the text.
  raised: { top: 0, transform: [{ translateY: '-50%' }] },
  lowered: { top: '50%', transform: [{ translateY: '-50%' }] },
  // The icon has a margin of its own, which would take space from the text and make low fields taller.
  arrow: { margin: -spacing.spacing4 },
});
