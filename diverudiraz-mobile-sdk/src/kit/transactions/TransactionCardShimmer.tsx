import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { TestID } from '../../settings/testIds';
import { Separator } from '../lists/Separator';
import { Label } from '../text/Label';

/** The skeleton of transactions that are loading. */
export const TransactionCardShimmer = ({
  count = 6,
  style,
}: {
  count?: number;
  style?: StyleProp<ViewStyle>;
}) => (
  <Box style={style}>
    <Box marginTop={12}>
      <Bar width={115} left={16} />
    </Box>
    {Array.from({ length: count }, (_, index) => (
      <Box key={`${TestID.shimmer}_${index}`}>
        <Box paddingHorizontal={16} paddingVertical={20} gap={8}>
          <Box flexDirection="row" gap={10}>
            <Bar width={16} />
            <Box flex={1}>
              <Bar width={100} />
            </Box>
            <Bar width={87} />
          </Box>
          <Box flexDirection="row" justifyContent="space-between" alignItems="flex-end">
            <Bar width={200} left={26} />
            <Label loading />
          </Box>
        </Box>
        <Separator style={{ marginHorizontal: 16 }} />
      </Box>
    ))}
  </Box>
);

const Bar = ({ width, left }: { width: number; left?: number }) => (
  <Box width={width} height={16} marginLeft={left} borderRadius={4} backgroundColor="NEUTRAL.200" />
);
