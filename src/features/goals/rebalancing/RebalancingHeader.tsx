import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { RebalancingBanner } from '#/components/global/notices/RebalancingBanner';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { RebalancingHeaderSvg } from '#/icons';

const ids = testIds.goal_rebalancing;

/** The header of the first screens of rebalancing. */
export const RebalancingHeader = () => (
  <Box style={styles.band}>
    <RebalancingBanner height="100%" style={StyleSheet.absoluteFill} />
    <PageNavBar background="transparent" />
    <Box style={styles.picture} {...testID(ids.goal_rebalancing_header)}>
      <RebalancingHeaderSvg />
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  band: { height: scale(335), overflow: 'hidden' },
  picture: { position: 'absolute', left: spacing.pageSpacing, bottom: spacing.spacing8 },
});
