/*
 * Draws a row of grey placeholder cards whose bars stand where the icon, title, caption and total
 * of a real card go. Cards and lists show it until their data arrives.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { TestID } from '../../settings/testIds';
import { SdkDashedLine } from '../lists/SdkDashedLine';

/** The skeleton of cards that are loading. */
export const AssetTypesCardShimmer = ({
  count = 3,
  style,
}: {
  /**
   * The placeholders are identical and keep their order, so the index is enough as a key.
   */
  count?: number;
  /**
   * Applies to the row around the placeholders, not to each of them.
   */
  style?: StyleProp<ViewStyle>;
}) => (
  <Box flexDirection="row" gap={16} style={style}>
    {Array.from({ length: count }, (_, index) => (
      <Box
        key={`${TestID.shimmer}_${index}`}
        width={220}
        height={140}
        padding={16}
        gap={8}
        borderRadius={16}
        backgroundColor="NEUTRAL.100"
      >
        <Box flexDirection="row" gap={8}>
          <Box width={24} height={24} borderRadius={12} backgroundColor="SHADES.WHITE_00" />
          <Box width={106} height={24} borderRadius={8} backgroundColor="SHADES.WHITE_00" />
        </Box>
        <SdkDashedLine />
        <Box width={130} height={20} borderRadius={8} backgroundColor="NEUTRAL.200" />
        <Box width={156} height={24} borderRadius={8} backgroundColor="NEUTRAL.200" />
      </Box>
    ))}
  </Box>
);
