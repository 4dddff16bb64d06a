import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { useLook } from './theme';

const TOP = { borderTopLeftRadius: 30, borderTopRightRadius: 30 };

interface GradientBarContainerProps {
  children?: ReactNode;
  /** Of the ground; its colour too. */
  style?: StyleProp<ViewStyle>;
}

/** The white ground of a sheet: round at the top, with a thin coloured edge. */
export function GradientBarContainer({ children, style }: GradientBarContainerProps) {
  const [first, second, ...others] = useLook().theme.colors.GRADIENT.SECONDARY;
  return (
    <Box {...TOP} flexShrink={1} overflow="hidden" paddingTop={3} testID="grdtntBrCntrView">
      <LinearGradient
        colors={[first, second, ...others]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Box
        {...TOP}
        flexShrink={1}
        overflow="hidden"
        backgroundColor="SHADES.DEFAULT"
        style={style}
        testID="grdtntBrCntrChildrenView"
      >
        {children}
      </Box>
    </Box>
  );
}
