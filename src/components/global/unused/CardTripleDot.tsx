/*
 * Writes three dots as text and pins them to the bottom right of the parent. The custom styles
 * come last in their arrays, so they win over the defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';

interface CardTripleDotProps {
  customBoxStyle?: StyleProp<ViewStyle>;
  customDotTextStyle?: StyleProp<TextStyle>;
}

/** Three dots in the corner of a card. */
export default function CardTripleDot({ customBoxStyle, customDotTextStyle }: CardTripleDotProps) {
  return (
    <Box style={[styles.corner, customBoxStyle]}>
      <Text variant="text28B" color="cardDotColor" style={[styles.dots, customDotTextStyle]}>
        ...
      </Text>
    </Box>
  );
}

/**
 * The low line height keeps empty space around the large text from shifting the dots.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', bottom: 9, right: 15, alignItems: 'flex-end' },
  dots: { lineHeight: 10 },
});
