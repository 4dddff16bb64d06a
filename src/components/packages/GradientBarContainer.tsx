import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from './Box';
import { useLook } from './theme';

const TOP = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };

/** The white ground of a sheet: round at the top, with a thin coloured edge. */
export function GradientBarContainer({ children }: { children?: ReactNode }) {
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
        testID="grdtntBrCntrChildrenView"
      >
        {children}
      </Box>
    </Box>
  );
}
