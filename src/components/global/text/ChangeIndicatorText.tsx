/*
 * Shows a change in money or percent coloured by its sign. The children are joined to one text,
 * whose number decides between the gain colour, the loss colour and the caller's `color`. The sign
 * then stays in the text, or an arrow beside it takes its place.
 */
import type { ReactNode } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { Box } from '../Box';
import { Text, type TextProps } from '../Text';
import { type ColorName, colors } from '../theme/colors';
import { appendChangeSign, getValueFromString, removeNegativeSign } from './strings';

interface ChangeIndicatorTextProps extends Omit<TextProps, 'children'> {
  /** The text of a change, or its pieces: ["(", "₹-1,200", ")"]. */
  children?: ReactNode;
  /**
   * Has no effect together with `showChangeArrow`, which always removes the sign from the visible
   * text.
   */
  showChangeSign?: boolean;
  showChangeArrow?: boolean;
  bgVariant?: 'light' | 'dark';
}

const GAIN: Record<'light' | 'dark', ColorName> = { light: 'successColor', dark: 'successTextColorDarkBg' };
const LOSS: Record<'light' | 'dark', ColorName> = { light: 'balanceRedColor', dark: 'errorTextColorDarkBg' };

/** A gain or a loss. Its sign sets the colour, and shows as a character or as an arrow. */
export function ChangeIndicatorText({
  children,
  showChangeSign = true,
  showChangeArrow = false,
  bgVariant = 'light',
  color = 'primaryText',
  ...props
}: ChangeIndicatorTextProps) {
  // `flat` lets a single string and a list of pieces take the same path: the example above becomes
  // "(₹-1,200)".
  const text = [children].flat().join('');
  // Where no number can be read, NaN becomes 0: such a text keeps `color` and gets no arrow.
  const change = Number.parseFloat(getValueFromString(text)) || 0;
  const changeColor = change > 0 ? GAIN[bgVariant] : change < 0 ? LOSS[bgVariant] : color;
  if (!showChangeArrow)
    return (
      <Text {...props} color={changeColor}>
        {showChangeSign ? appendChangeSign(text) : removeNegativeSign(text)}
      </Text>
    );
  return (
    <Box flexDirection="row" alignItems="center">
      {change > 0 && <ChangeArrowUp fillColor={colors[changeColor]} />}
      {change < 0 && <ChangeArrowDown fillColor={colors[changeColor]} />}
      {/* Screen readers say the sign in place of the arrow. */}
      <Text accessibilityLabel={appendChangeSign(text)} {...props} color={changeColor} marginLeft="spacing4">
        {removeNegativeSign(text)}
      </Text>
    </Box>
  );
}

interface ArrowProps extends SvgProps {
  fillColor?: string;
}

export const ChangeArrowUp = ({ fillColor = '#2DB780', ...props }: ArrowProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" {...props}>
    <Path d="M7.2 4.6a1 1 0 0 1 1.6 0l3.6 5a1 1 0 0 1-.8 1.6H4.4a1 1 0 0 1-.8-1.6z" fill={fillColor} />
  </Svg>
);

/**
 * The up arrow turned by half a circle. A `style` from the caller replaces the rotation, so it has
 * to bring its own.
 */
export const ChangeArrowDown = ({ fillColor = '#E54C6F', ...props }: ArrowProps) => (
  <ChangeArrowUp fillColor={fillColor} style={{ transform: [{ rotate: '180deg' }] }} {...props} />
);
