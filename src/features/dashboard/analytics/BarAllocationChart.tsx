import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { replaceSpaceWithCharacter } from '#/components/global/text/strings';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';
import { defaultTheme } from '#/components/global/theme/theme';
import { toFixedNumber, truncateDecimal } from '#/core/money/money';
import { AllocationBar } from '#/features/allocation/AllocationBar';
import { AnalyticsCard } from '#/features/allocation/AnalyticsCard';
import { CharacteristicsIcon, InstrumentTypeIcon, RatingProfileIcon, SectorAllocationIcon } from '#/icons';
import { type ChartFigure, largestFirst, OTHERS, topShares } from './allocations';

const ids = testIds.dashboardFlow.analyticsTab;

const ICONS = {
  sectorAllocation: SectorAllocationIcon,
  characteristics: CharacteristicsIcon,
  instrumentTypeAllocation: InstrumentTypeIcon,
  ratingProfile: RatingProfileIcon,
};

interface BarAllocationChartProps {
  iconName: keyof typeof ICONS;
  title: string;
  allocations: ChartFigure[];
  /** The values are separate figures, not shares of a whole. */
  debtGraph?: boolean;
}

/** The largest allocations as bars. A tapped one is also shown in the card's corner. */
export function BarAllocationChart({
  iconName,
  title,
  allocations,
  debtGraph = false,
}: BarAllocationChartProps) {
  const { t } = useTranslation();
  const [highlight, setHighlight] = useState<Highlight>();
  const rows = debtGraph ? largestFirst(allocations) : topShares(allocations);
  return (
    <AnalyticsCard
      Icon={ICONS[iconName]}
      title={title}
      titleKey={ids.dashboard_flow_analytics_accordion_equity_mf_title}
      aside={highlight && <HighlightBox highlightValue={highlight} />}
    >
      <Box gap={scale(14)}>
        {rows.map((allocation, i) => {
          const { percentage, showPercentage } = allocation;
          const name = allocation.name === OTHERS ? t('common.others') : allocation.name;
          const color = defaultTheme.colorArrays.chartColors[i];
          return (
            <TouchableOpacity
              key={allocation.name}
              accessibilityRole="button"
              onPress={() => setHighlight({ name, percentage, showPercentage, color })}
              {...testID(
                ids.sector_allocation_header + replaceSpaceWithCharacter(allocation.name, '_').toLowerCase(),
              )}
            >
              <AllocationBar
                name={name}
                value={toFixedNumber(percentage, 2) + (showPercentage ? '%' : '')}
                percentage={percentage}
                color={/others/i.test(allocation.name) ? colors.grayBorder : color}
                valueBoxKey={ids.sector_allocation_value_wrapper + i}
                valueKey={ids.sector_allocation_value + i}
              />
            </TouchableOpacity>
          );
        })}
      </Box>
    </AnalyticsCard>
  );
}

type Highlight = ChartFigure & { color: string };

function HighlightBox({ highlightValue }: { highlightValue: Highlight }) {
  const { name, percentage, showPercentage, color } = highlightValue;
  const key = ids.dashboard_flow_analytics_accordion_debt_common_key;
  return (
    <Box style={[styles.highlight, { borderColor: color }]}>
      <Text variant="text12Bold" numberOfLines={1} style={{ color }} {...testID(key + name)}>
        {name}
      </Text>
      <Text
        variant="text12Bold"
        color="primaryText"
        {...testID(ids.dashboard_flow_analytics_accordion_equity_mf_label + key)}
      >
        {truncateDecimal(percentage) + (showPercentage ? '%' : '')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  highlight: {
    minWidth: scale(94),
    maxWidth: '50%',
    height: scale(44),
    // Keeps the card's header at the same height when this appears.
    marginVertical: -scale(10),
    justifyContent: 'center',
    paddingHorizontal: scale(6),
    borderWidth: 1,
    borderRadius: borderRadii.tag,
    backgroundColor: colors.mainBackground,
  },
});
