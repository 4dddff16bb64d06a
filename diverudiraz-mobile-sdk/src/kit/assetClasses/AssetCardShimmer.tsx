import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';

/** The skeleton of the asset classes' cards, on a dark background. */
export const AssetCardShimmer = ({ count = 4, style }: { count?: number; style?: StyleProp<ViewStyle> }) => (
  <Box flexDirection="row" gap={16} style={style}>
    {Array.from({ length: count }, (_, index) => (
      <Box
        key={index}
        width={300}
        height={130}
        borderRadius={20}
        padding={20}
        gap={10}
        backgroundColor="NEUTRAL.800"
      >
        <Box width={130} height={16} borderRadius={8} backgroundColor="NEUTRAL.700" />
        <Box width={180} height={24} borderRadius={8} backgroundColor="NEUTRAL.700" />
        <Box width={220} height={16} borderRadius={8} backgroundColor="NEUTRAL.700" />
      </Box>
    ))}
  </Box>
);
