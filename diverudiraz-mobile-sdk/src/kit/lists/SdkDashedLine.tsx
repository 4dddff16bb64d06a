import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Box } from '#/components/packages/Box';
import { useSdkTheme } from '#/components/packages/theme';

/** A dashed line across its container. */
export function SdkDashedLine({ style }: { style?: StyleProp<ViewStyle> }) {
  const { NEUTRAL } = useSdkTheme().theme.colors;
  return (
    <Box height={1} overflow="hidden" style={style}>
      <Svg width="100%" height={1}>
        <Line x1={0} y1={0.5} x2={2000} y2={0.5} stroke={NEUTRAL[300]} strokeDasharray={[4, 4]} />
      </Svg>
    </Box>
  );
}
