import { cloneElement, type ReactElement } from 'react';
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, colorOf, useLook } from '#/components/packages/theme';
import { after } from '#/core/clock';
import { useOnChange } from '#/core/useOnChange';
import type { ToastType } from '../settings/constants';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { IconProps } from './icons';

interface ToastProps {
  type?: ToastType;
  message?: string;
  /** 20 wide, unless it says else. */
  primaryIcon?: ReactElement<IconProps>;
  /** Closes it. */
  secondaryIcon?: ReactElement<IconProps>;
  primaryColor?: ColorName;
  secondaryColor?: ColorName;
  visible?: boolean;
  dismiss?: () => void;
  /** Milliseconds until it closes by itself. */
  timer?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const COLORS: Record<ToastType, [ground: ColorName, sign: ColorName]> = {
  success: ['SUCCESS.50', 'SUCCESS.500'],
  info: ['PRIMARY.300', 'SHADES.DEFAULT'],
  warning: ['WARNING.50', 'WARNING.500'],
  destructive: ['PRIMARY.100', 'PRIMARY.500'],
};

/** A coloured line with a message. */
export function Toast({
  type = 'success',
  message = '',
  primaryIcon,
  secondaryIcon,
  primaryColor,
  secondaryColor,
  visible = true,
  dismiss,
  timer,
  textStyle,
  style,
  testId = TestID.toast,
}: ToastProps) {
  const { theme } = useLook();
  // Each notice has its whole time, also one that comes in another's place.
  useOnChange(`${visible} ${timer} ${message}`, () => {
    if (visible && timer) return after(timer, () => dismiss?.());
  });
  if (!visible) return null;
  const [ground, sign] = COLORS[type];
  const color = secondaryColor || sign;
  const sized = (icon: ReactElement<IconProps>, size: number) =>
    cloneElement(icon, { width: size, height: size, color: colorOf(theme, color), ...icon.props });
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={14}
      borderRadius={8}
      paddingVertical={10}
      paddingHorizontal={12}
      backgroundColor={primaryColor || ground}
      style={style}
      {...getTestIdProps(testId)}
    >
      {primaryIcon && sized(primaryIcon, 20)}
      <Box flex={1}>
        <Text size="xsmall" color={color} style={textStyle} {...getTestIdProps(`${testId}_text`)}>
          {message}
        </Text>
      </Box>
      {secondaryIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={14}
          onPress={dismiss}
          {...getTestIdProps(`${testId}_button`)}
        >
          {sized(secondaryIcon, 16)}
        </Pressable>
      )}
    </Box>
  );
}
