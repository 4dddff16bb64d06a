import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { scale, scaleByWidth } from '../theme/scale';
import { spacing } from '../theme/spacing';
import { EMPTY_BORDER } from './textFieldStyle';

interface RadioButtonProps {
  isChecked: boolean;
  /** Without it the circle only shows the state. A larger element around it is the button then. */
  onPress?: () => void;
  label?: ReactNode;
  /** The name of a radio button without a label. */
  accessibilityLabel?: string;
  /** The circle's test identifier, before "_true" or "_false". */
  radioBtnKey?: string;
  /** The label's test identifier. */
  valueKey?: string;
  /** Looks disabled but can be pressed: some lists show all choices but the current one like that. */
  disabled?: boolean;
  /** Can't be pressed. */
  isSelectionDisabled?: boolean;
  fullWidth?: boolean;
  FDJounery?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
}

/** A radio button, with an optional label beside it. */
export function RadioButton({
  isChecked,
  onPress,
  label,
  accessibilityLabel,
  radioBtnKey,
  valueKey,
  disabled = false,
  isSelectionDisabled = false,
  fullWidth = false,
  FDJounery = false,
  containerStyle,
  radioContainerStyle,
}: RadioButtonProps) {
  const chosen = isChecked && !disabled;
  const size = scaleByWidth(FDJounery ? 24 : 20);
  const circle = (
    <Box
      width={size}
      height={size}
      borderRadius="radiusCricle"
      borderWidth={scale(2)}
      borderColor={chosen ? 'primaryColor' : EMPTY_BORDER}
      alignItems="center"
      justifyContent="center"
      {...testID(radioBtnKey && `${radioBtnKey}_${isChecked}`)}
    >
      {chosen && (
        <Box
          width={scaleByWidth(10)}
          height={scaleByWidth(10)}
          borderRadius="radiusCricle"
          backgroundColor="primaryColor"
        />
      )}
    </Box>
  );
  if (!label && !onPress) return circle;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={isSelectionDisabled}
      hitSlop={label ? 2 : scale(12)}
      onPress={onPress}
      style={[fullWidth && styles.fullWidth, containerStyle]}
    >
      {label ? (
        <Box style={[styles.row, radioContainerStyle]}>
          {circle}
          <Text
            variant={disabled ? 'text13' : 'text14M'}
            color={disabled ? 'greyText' : 'primaryText'}
            style={styles.label}
            {...testID(valueKey)}
          >
            {label}
          </Text>
        </Box>
      ) : (
        circle
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.spacing10 },
  label: { flexShrink: 1, marginLeft: scale(12) },
  fullWidth: { width: '95%', flexWrap: 'wrap' },
});
