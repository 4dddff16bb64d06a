import { cloneElement, type ReactElement } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import { clickEvent } from '../events/events';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { IconProps } from './icons';

interface ButtonProps {
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** It is only drawn: what it stands on takes the touch. */
  disableTouch?: boolean;
  /** Also the name under which a press is noted. */
  testID?: string;
  analyticsData?: object;
  icon?: ReactElement<IconProps>;
  style?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

export function Button({
  label = 'Next',
  onPress,
  loading = false,
  disabled = false,
  disableTouch = false,
  testID = TestID.button,
  analyticsData = {},
  icon,
  style,
  buttonTextStyle,
}: ButtonProps) {
  const { PRIMARY, NEUTRAL } = useLook().theme.colors;
  const press = () => {
    if (testID) clickEvent(testID, analyticsData);
    onPress?.();
  };
  return (
    <Pressable
      accessible={!disableTouch}
      accessibilityRole={disableTouch ? 'none' : 'button'}
      tabIndex={disableTouch ? -1 : undefined}
      aria-busy={loading}
      android_ripple={{ color: NEUTRAL[400] }}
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
          <Text font="semibold" size="medium" color="PRIMARY.50" align="center" style={buttonTextStyle}>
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
    borderRadius: 12,
  },
});
