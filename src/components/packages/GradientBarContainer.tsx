import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { useSdkTheme } from './theme';

const TOP = { borderTopLeftRadius: 30, borderTopRightRadius: 30 };

interface GradientBarContainerProps {
  children?: ReactNode;
  /** The style of the background, including its colour. */
  style?: StyleProp<ViewStyle>;
  /** Fills the available height, even if the content is short. */
  fillsHeight?: boolean;
}

/** The white background of a sheet, with rounded top corners and a thin coloured edge. */
export function GradientBarContainer({ children, style, fillsHeight }: GradientBarContainerProps) {
  const [first, second, ...others] = useSdkTheme().theme.colors.GRADIENT.SECONDARY;
  const flexGrow = fillsHeight ? 1 : 0;
  return (
    <Box
      {...TOP}
      flexGrow={flexGrow}
      flexShrink={1}
      overflow="hidden"
      paddingTop={3}
      testID="grdtntBrCntrView"
    >
      <LinearGradient
        colors={[first, second, ...others]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Box
        {...TOP}
        flexGrow={flexGrow}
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
