/*
 * Hands text and gradient settings to the platform's gradient component, filling in defaults and
 * capping how far the system's font scale can enlarge the letters.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { MAX_FONT_SCALE } from '#/components/packages/fontScale';
import { GradientText as Letters } from '#/platform/GradientText';
import { getTestIdProps, TestID } from '../../settings/testIds';

interface GradientTextProps {
  text?: string;
  style?: StyleProp<TextStyle>;
  gradientColors?: readonly string[];
  /** Fractions of the text's box. By default the gradient runs from corner to corner. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  /**
   * Passed on untouched with the style. The type asks for at least two entries.
   */
  locations?: readonly [number, number, ...number[]];
  /**
   * Only a prefix: "title" with the text "Hi" becomes "title_Hi".
   */
  testId?: string;
}

export const GradientText = ({
  text = '',
  gradientColors = [],
  start = { x: 0, y: 0 },
  end = { x: 1, y: 1 },
  testId = TestID.gradientText,
  ...props
}: GradientTextProps) => (
  <Letters
    {...props}
    text={text}
    colors={gradientColors}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    start={start}
    end={end}
    {...getTestIdProps(`${testId}_${text}`)}
  />
);
