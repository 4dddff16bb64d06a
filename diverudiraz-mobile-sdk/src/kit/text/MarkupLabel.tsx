/*
 * Puts marked-up text inside a pill: the text props go to MarkupText, the rest to Label.
 */
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ColorName } from '#/components/packages/theme';
import type { IconProps } from '../icons';
import { Label } from './Label';
import { MarkupText } from './MarkupText';

interface MarkupLabelProps {
  text?: string;
  loading?: boolean;
  textColor?: ColorName;
  /**
   * Goes to the pill with the remaining props; textColor is the one for the words inside.
   */
  color?: ColorName;
  icon?: ReactElement<IconProps>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small pill whose text may have bold words. */
export const MarkupLabel = ({
  text,
  textColor = 'SHADES.INVERTED',
  textStyle,
  ...pill
}: MarkupLabelProps) => (
  <Label {...pill}>
    <MarkupText text={text} color={textColor} style={textStyle} />
  </Label>
);
