import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';

/** The skeleton of holdings that are loading. */
export const PortfolioCardShimmer = ({
  count = 6,
  style,
}: {
  count?: number;
  style?: StyleProp<ViewStyle>;
}) => (
  <Box gap={16}>
    {Array.from({ length: count }, (_, index) => (
      <Box key={index} padding={16} gap={16} borderRadius={16} backgroundColor="NEUTRAL.100" style={style}>
        <Box flexDirection="row" gap={12}>
          <Box width={20} height={20} borderRadius={10} backgroundColor="NEUTRAL.200" />
          <Box gap={8}>
            <Bar width={150} />
            <Bar width={110} height={24} />
          </Box>
        </Box>
        <Box flexDirection="row" justifyContent="space-between">
          {[0, 1, 2].map(column => (
            <Box key={column} gap={8}>
              <Bar width={76} height={12} />
              <Bar width={60} />
            </Box>
          ))}
        </Box>
      </Box>
    ))}
  </Box>
);

const Bar = ({ width, height = 16 }: { width: number; height?: number }) => (
  <Box width={width} height={height} borderRadius={4} backgroundColor="NEUTRAL.200" />
);
