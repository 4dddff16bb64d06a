import { cloneElement, type ReactElement } from 'react';
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import { after } from '#/core/clock';
import { useOnChange } from '#/core/useOnChange';
import { Config } from '../settings/config';
import { getTestIdProps, TestID } from '../settings/testIds';
import { getToastConfig, type ToastKind } from '../state/toasts';

export interface ToastProps {
  type?: ToastKind;
  message?: string;
  primaryIcon?: ReactElement<SvgProps> | null;
  /** Closes it. */
  secondaryIcon?: ReactElement<SvgProps> | null;
  primaryColor?: string;
  secondaryColor?: string;
  visible?: boolean;
  dismiss?: () => void;
  /** Milliseconds until it closes; 0 leaves it. */
  timer?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testId?: string;
}

/** A coloured strip with a message. */
export function Toast({
  type = 'success',
  message = '',
  primaryIcon,
  secondaryIcon,
  primaryColor,
  secondaryColor,
  visible = true,
  dismiss,
  timer = Config.modalTimer,
  style,
  textStyle,
  testId = TestID.toast,
}: ToastProps) {
  const { theme, scale } = useLook();
  // Each notice has its whole time, also one that comes in another's place.
  useOnChange(`${visible} ${timer} ${message}`, () => {
    if (visible && timer) return after(timer, () => dismiss?.());
  });
  if (!visible) return null;
  const { primary, secondary } = getToastConfig(theme, type);
  const sized = (icon: ReactElement<SvgProps>, size: number) =>
    cloneElement(icon, { width: scale(size), height: scale(size) });
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={8}
      padding={12}
      borderRadius={12}
      style={[{ backgroundColor: primaryColor ?? primary }, style]}
      {...getTestIdProps(testId)}
    >
      {primaryIcon && sized(primaryIcon, 20)}
      <Box flex={1}>
        <Text
          size="xsmall"
          style={[{ color: secondaryColor ?? secondary }, textStyle]}
          {...getTestIdProps(`${testId}_text`)}
        >
          {message}
        </Text>
      </Box>
      {secondaryIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={12}
          onPress={dismiss}
          {...getTestIdProps(`${testId}_button`)}
        >
          {sized(secondaryIcon, 16)}
        </Pressable>
      )}
    </Box>
  );
}
