import { cloneElement, type ReactElement } from 'react';
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { after } from '#/core/clock';
import { useOnChange } from '#/core/hooks/useOnChange';
import getTestIdProps from '../global/testID';
import { Box } from './Box';
import { Text } from './Text';
import { useControlSize, useSdkTheme } from './theme';

type Icon = ReactElement<Pick<SvgProps, 'width' | 'height' | 'color'>>;

export interface ToastProps {
  message?: string;
  /** Has a size of 20 by 20, unless it sets its own. */
  primaryIcon?: Icon | null;
  /** A press on it closes the toast. */
  secondaryIcon?: Icon | null;
  /** The colour of the background. */
  primaryColor?: string;
  /** The colour of the text and the icons. */
  secondaryColor?: string;
  visible?: boolean;
  dismiss?: () => void;
  /** Milliseconds until it closes automatically. With 0, it stays. */
  timer?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testId?: string;
}

/** A coloured bar with a message. */
export function Toast({
  message = '',
  primaryIcon,
  secondaryIcon,
  primaryColor,
  secondaryColor: color,
  visible = true,
  dismiss,
  timer,
  style,
  textStyle,
  testId = 'toast',
}: ToastProps) {
  const { scale } = useSdkTheme();
  const closeSize = useControlSize(16);
  // A message that replaces another one shows for its full time.
  useOnChange(`${visible} ${timer} ${message}`, () => {
    if (visible && timer) return after(timer, () => dismiss?.());
  });
  if (!visible) return null;
  const resize = (icon: Icon, size: number) =>
    cloneElement(icon, { width: size, height: size, color, ...icon.props });
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={14}
      borderRadius={8}
      paddingVertical={10}
      paddingHorizontal={12}
      style={[{ backgroundColor: primaryColor }, style]}
      {...getTestIdProps(testId)}
    >
      {primaryIcon && resize(primaryIcon, scale(20))}
      <Box flex={1}>
        <Text size="xsmall" style={[{ color }, textStyle]} {...getTestIdProps(`${testId}_text`)}>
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
          {resize(secondaryIcon, closeSize)}
        </Pressable>
      )}
    </Box>
  );
}
