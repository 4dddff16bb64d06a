import { type ComponentRef, useRef } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '#/components/packages/Text';
import { Theme, useLook } from '#/components/packages/theme';
import { useHint } from '#/platform/hint';
import { clickEvent } from '../events/events';
import { getTestIdProps, TestID } from '../settings/testIds';
import { InTheme } from './InTheme';

export interface ButtonProps {
  label?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** What it waits for, read out with its name. */
  hint?: string;
  testID?: string;
  /** Goes with the record of each press. */
  analyticsData?: object;
  style?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  theme?: Theme;
}

export function Button({
  label = 'Next',
  onPress,
  loading = false,
  disabled = false,
  hint,
  testID = TestID.button,
  analyticsData = {},
  style,
  buttonTextStyle,
  theme = Theme,
}: ButtonProps) {
  const { scale } = useLook();
  const { PRIMARY, NEUTRAL } = theme.colors;
  const button = useRef<ComponentRef<typeof Pressable>>(null);
  useHint(button, hint);
  const press = () => {
    if (testID) clickEvent(testID, analyticsData);
    onPress?.();
  };
  return (
    <Pressable
      ref={button}
      accessibilityRole="button"
      accessibilityHint={hint}
      accessibilityLabel={label}
      aria-busy={loading}
      android_ripple={{ color: NEUTRAL.DEFAULT }}
      disabled={disabled}
      onPress={press}
      style={[
        {
          width: '100%',
          minHeight: scale(44),
          alignSelf: 'center',
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: scale(12),
          backgroundColor: PRIMARY.DEFAULT,
        },
        style,
        disabled && { backgroundColor: NEUTRAL[300] },
      ]}
      {...getTestIdProps(testID)}
    >
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color={PRIMARY[50]} />
      ) : (
        <InTheme theme={theme}>
          <Text font="semibold" size="medium" color="SHADES.WHITE_00" align="center" style={buttonTextStyle}>
            {label}
          </Text>
        </InTheme>
      )}
    </Pressable>
  );
}
