import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { Box } from '../Box';
import { Text } from '../Text';
import { type TextVariant, textVariants } from '../theme/textVariants';

interface GradientTextProps {
  children: string;
  variant: TextVariant;
  gradientColors: string[];
  /** Corners of the text's box, from 0 to 1. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

/** A line of text, coloured with a gradient. */
export function GradientText({
  children,
  variant,
  gradientColors,
  start = { x: 0, y: 0 },
  end = { x: 1, y: 1 },
}: GradientTextProps) {
  const id = useId();
  const { fontSize, fontFamily, fontWeight } = textVariants[variant];
  return (
    <Box>
      {/* Sets the box's size, and is read by screen readers. They would skip it if it were hidden with `opacity`. */}
      <Text variant={variant} style={styles.measure}>
        {children}
      </Text>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} aria-hidden>
        <Defs>
          <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
            {gradientColors.map((color, index) => (
              <Stop key={index} offset={index / (gradientColors.length - 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <SvgText
          x="50%"
          y="50%"
          dy="0.35em"
          textAnchor="middle"
          fill={`url(#${id})`}
          fontSize={fontSize}
          fontFamily={fontFamily}
          fontWeight={fontWeight}
        >
          {children}
        </SvgText>
      </Svg>
    </Box>
  );
}

const styles = StyleSheet.create({ measure: { color: 'transparent' } });
