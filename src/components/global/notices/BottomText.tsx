import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Box } from '../Box';

interface BottomTextProps {
  customBoxStyle?: StyleProp<ViewStyle>;
  /** Taken and not used: the children bring their own look. */
  textStyle?: StyleProp<TextStyle>;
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
