import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Box, type BoxProps } from '../Box';
import { ScrollSeparator } from '../bars/ScrollSeparator';
import { useBottomInsets } from '../layout/useBottomInsets';
import { Text } from '../Text';
import testID from '../testID';
import { colors } from '../theme/colors';
import { lineWidth, scale } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';
import {
  type ButtonStyleProps,
  buttonBackground,
  buttonBorder,
  buttonLabelColor,
  buttonShape,
} from './buttonStyle';

export interface ButtonProps extends ButtonStyleProps {
  label?: ReactNode;
  /** A longer name for screen readers, when several buttons have the same label. */
  accessibilityLabel?: string;
  onPress?: () => void;
  prefix?: ReactNode;
  suffix?: ReactNode;
  bgColor?: string;
  borderColor?: string;
  /** The test identifier; the label carries it. */
  buttonKey?: string;
  style?: StyleProp<ViewStyle>;
  showScrollSeparator?: boolean;
  addBottomSpacing?: boolean;
  bgContainerStyle?: StyleProp<ViewStyle>;
}

/** The app's standard button. `addBottomSpacing` makes it the sticky button at the bottom of a screen. */
export function Button({ showScrollSeparator, addBottomSpacing, bgContainerStyle, ...button }: ButtonProps) {
  const plain = <PlainButton {...button} />;
  return (
    <>
      {showScrollSeparator && <ScrollSeparator />}
      {addBottomSpacing ? (
        <BottomSpacing style={bgContainerStyle ?? (showScrollSeparator && styles.underSeparator)}>
          {plain}
        </BottomSpacing>
      ) : (
        plain
      )}
    </>
  );
}

/** Keeps its content clear of the screen's edges and the home indicator. */
export function BottomSpacing({ style, ...box }: BoxProps) {
  const { bottomInset } = useBottomInsets();
  return <Box {...box} style={[styles.bottomSpacing, { paddingBottom: bottomInset }, style]} />;
}

function PlainButton({
  label,
  accessibilityLabel,
  onPress,
  prefix,
  suffix,
  bgColor,
  borderColor,
  buttonKey,
  style,
  ...styleProps
}: ButtonProps) {
  const shape = buttonShape(styleProps);
  const labelColor = buttonLabelColor(styleProps);
  const isTernary = styleProps.type === 'ternary';
  const blocked = styleProps.disabled || styleProps.isLoading;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={Boolean(styleProps.isLoading)}
      disabled={blocked}
      hitSlop={styles.reach}
      onPress={() => onPress?.()}
      style={[
        styles.button,
        {
          paddingVertical: spacing[shape.vertical],
          paddingHorizontal: spacing[shape.horizontal],
          borderRadius: borderRadii[shape.radius],
          backgroundColor: (!isTernary && bgColor) || colors[buttonBackground(styleProps)],
          borderColor: borderColor ?? colors[buttonBorder(styleProps)],
        },
        isTernary && styles.asWideAsItsLabel,
        style,
      ]}
    >
      {styleProps.isLoading && (
        <ActivityIndicator aria-hidden size={12} color={colors[labelColor]} style={styles.spinner} />
      )}
      {prefix && <Box paddingRight="spacing10">{prefix}</Box>}
      <Text
        variant={shape.label}
        color={labelColor}
        textAlign="center"
        style={styles.label}
        {...testID(buttonKey)}
      >
        {label}
      </Text>
      {suffix}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: lineWidth },
  asWideAsItsLabel: { alignSelf: 'center' },
  label: { flexShrink: 1 },
  spinner: { marginHorizontal: 10 },
  // Enlarges the touch area of small buttons.
  reach: { top: 8, bottom: 8 },
  bottomSpacing: { paddingTop: scale(20), paddingHorizontal: scale(20) },
  underSeparator: { paddingTop: 0 },
});
