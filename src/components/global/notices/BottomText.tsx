import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Box } from '../Box';

interface BottomTextProps {
  customBoxStyle?: StyleProp<ViewStyle>;
  /** Has no effect: the children set their own style. */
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
