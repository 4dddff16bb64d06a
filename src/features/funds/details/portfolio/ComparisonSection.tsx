import { StyleSheet } from 'react-native';
import type { PeerStat } from '#/bank/funds/fundQueries';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { truncateDecimal } from '#/core/money/money';
import { ExplainedTerm, type Explanation } from '../ExplainedTerm';

const ids = testIds.fundDetailsFlow.fund_details_performance_categoery;

interface ComparisonSectionProps {
  title: string;
  subTitle?: string;
  stat: PeerStat;
  explanation?: Explanation;
  /** The name of these figures in test identifiers. */
  idKey: 'returns' | 'risk' | 'sharp_ratio' | 'sortino';
}

/** In per cent of the bar's width. The rest is as wide as the marker. */
const MAX_MARKER_OFFSET = 90;

/** The marker's position on the bar, in per cent of the bar's width. */
const markerOffset = (value: number, min: number, max: number) =>
  max === min ? MAX_MARKER_OFFSET / 2 : ((value - min) * MAX_MARKER_OFFSET) / (max - min);

/** Compares a figure with the lowest and the highest in its category. */
export function ComparisonSection({ title, subTitle, stat, explanation, idKey }: ComparisonSectionProps) {
  const { fund: value, min = 0, max = 0 } = stat;
  const end = (figure: number, id: string) => (
    <Text variant="text12" color="lightPlaceHolder" {...testID(id)}>
      {truncateDecimal(figure)}%
    </Text>
  );
  return (
    <Box marginTop="spacing12">
      <ExplainedTerm explanation={explanation}>
        <Text variant="text14SB" color="primaryText">
          {title}
        </Text>
      </ExplainedTerm>
      {subTitle && (
        <Text variant="text12" color="greyText">
          {subTitle}
        </Text>
      )}
      <Box style={styles.bar} />
      {Boolean(value) && (
        <Box style={[styles.mark, { left: `${markerOffset(value!, min, max)}%` }]}>
          <Text variant="text12SB" color="startInvesting" {...testID(ids[`fund_details_${idKey}_value`])}>
            {truncateDecimal(value)}%
          </Text>
          <Box style={styles.tick} />
        </Box>
      )}
      <Box flexDirection="row" justifyContent="space-between">
        {end(min, ids[`fund_details_${idKey}_min`])}
        {end(max, ids[`fund_details_${idKey}_max`])}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 4,
    marginTop: scale(34),
    marginBottom: scale(12),
    borderRadius: 2,
    backgroundColor: colors.borderColor,
  },
  // Measured from below, so that its line always crosses the bar.
  mark: { position: 'absolute', bottom: scale(18) + scale(12) + 2 - 10, gap: spacing.spacing2 },
  tick: { width: 3, height: 20, borderRadius: 1.5, backgroundColor: colors.startInvesting },
});
