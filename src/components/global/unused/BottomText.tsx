/*
 * Centres its children both ways in a box, whose style the parent can extend or override through
 * `customBoxStyle`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../Box';

interface BottomTextProps {
  customBoxStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A centred footer. */
export default function BottomText({ customBoxStyle, children }: BottomTextProps) {
  return (
    <Box alignItems="center" justifyContent="center" style={customBoxStyle}>
      {children}
    </Box>
  );
}
