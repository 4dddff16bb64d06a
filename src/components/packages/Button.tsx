import { type ComponentRef, cloneElement, type ReactElement, useRef } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useAccessibilityHint } from '#/platform/accessibilityHint';
import getTestIdProps from '../global/testID';
import { Text } from './Text';
import { useSdkTheme } from './theme';

export interface ButtonProps {
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** What the button waits for. Screen readers say it after its name. */
  hint?: string;
  /** Only shows the button: the view around it handles touches. */
  disableTouch?: boolean;
  /** Also the name of the click event. */
  testID?: string;
  /** Sent with the click event. */
  analyticsData?: object;
  icon?: ReactElement<{ width?: number; height?: number }>;
  style?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

interface PackageProps {
  /** Logs a press, in the package's own way. */
  clickEvent: (name: string, data: object) => void;
}

/** A package's main button. */
export function Button({
  label = 'Next',
  onPress,
  loading = false,
  disabled = false,
  hint,
  disableTouch = false,
  testID = 'button',
  analyticsData = {},
  icon,
  style,
  buttonTextStyle,
  clickEvent,
}: ButtonProps & PackageProps) {
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  const button = useRef<ComponentRef<typeof Pressable>>(null);
  useAccessibilityHint(button, hint);
  const press = () => {
    if (testID) clickEvent(testID, analyticsData);
    onPress?.();
  };
  return (
    <Pressable
      ref={button}
      accessible={!disableTouch}
      accessibilityRole={disableTouch ? 'none' : 'button'}
      accessibilityHint={hint}
      accessibilityLabel={disableTouch ? undefined : label}
      tabIndex={disableTouch ? -1 : undefined}
      aria-busy={loading}
      // In the background, Android would draw the ripple beyond the rounded corners.
      android_ripple={{ color: NEUTRAL[400], foreground: true }}
      disabled={disabled}
      onPress={press}
      pointerEvents={disableTouch ? 'none' : 'auto'}
      style={[
        styles.button,
        { backgroundColor: PRIMARY.DEFAULT },
        style,
        disabled && { backgroundColor: NEUTRAL[300] },
      ]}
      {...getTestIdProps(testID)}
    >
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color={PRIMARY[50]} />
      ) : (
        <>
          {icon && cloneElement(icon, { width: 20, height: 20 })}
          <Text
            font="semibold"
            size="medium"
            color="PRIMARY.50"
            align="center"
            style={[styles.label, buttonTextStyle]}
          >
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 52,
    flexDirection: 'row',
    gap: 8,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
  },
  label: { flexShrink: 1 },
});
