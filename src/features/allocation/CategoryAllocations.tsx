/*
 * Lists categories with their weights as bars, in a card and, for categories that aren't ratings,
 * in a sheet with the full list. The same row component draws both places, and it skips rows
 * without a positive weight. Rows appear in the order of the holdings, as nothing is sorted here.
 * The only state is whether the sheet is open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { toFixedNumber } from '#/core/money/money';
import { CategoryAllocationIcon, RatingClassificationIcon } from '#/icons';
import { FlatList } from '#/platform/lists';
import { AllocationBar } from './AllocationBar';
import { AnalyticsCard } from './AnalyticsCard';
import { ViewAllLink } from './ViewAllLink';

const ids = testIds.dashboardFlow.analyticsTab;

interface CategoryRow {
  instrumentCategoryName?: string;
  totalWeight?: number;
  /**
   * Colours the bar in the card. The sheet removes it from each row, so the bars there all have
   * the default colour.
   */
  labelColor?: ColorName;
}

interface CategoryAllocationsProps {
  /**
   * Must already be in the wanted order, since the short list simply takes the first five.
   */
  holdings: CategoryRow[];
  /** The rows are credit ratings, and the card shows all of them. */
  isRatingClassification?: boolean;
  /**
   * On by default. It decides both the cut to five rows and the note beside the title,
   * independently of the kind of rows.
   */
  isVisibleTop5?: boolean;
  subTitle?: string;
  titleColor?: ColorName;
  commonStyle?: StyleProp<ViewStyle>;
  /**
   * Prefix for the test IDs of the title, the sheet's heading and the rows. Without it, the
   * general dashboard IDs are used.
   */
  testIDKey?: string;
}

/** The allocation of funds by category: the first few, with a sheet that lists all of them. */
export function CategoryAllocations({
  holdings,
  isRatingClassification = false,
  isVisibleTop5 = true,
  subTitle,
  titleColor,
  commonStyle,
  testIDKey,
}: CategoryAllocationsProps) {
  const { t } = useTranslation();
  // Set by the link and reset when the sheet is dismissed, so the link can open it again.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <AnalyticsCard
      Icon={isRatingClassification ? RatingClassificationIcon : CategoryAllocationIcon}
      title={t(isRatingClassification ? 'fund_details.rating_classification' : 'analytics.categoryLabel')}
      titleKey={testIDKey ?? ids.dashboard_flow_analytics_accordion_overall_category_allocation}
      note={isVisibleTop5 ? t('analytics.top_5') : undefined}
      subTitle={subTitle}
      titleColor={titleColor}
      style={commonStyle}
    >
      <Box gap={scale(14)}>
        {(isVisibleTop5 ? holdings.slice(0, 5) : holdings).map((row, idx) => (
          <CategoryAllocationRow key={row.instrumentCategoryName} row={row} idx={idx} testIDKey={testIDKey} />
        ))}
      </Box>
      {!isRatingClassification && (
        <>
          <ViewAllLink label={t('dashboard.view_all_allocation')} onPress={() => setIsSheetOpen(true)} />
          <BottomSheetModal
            visible={isSheetOpen}
            snapPoints={['90%']}
            onDismiss={() => setIsSheetOpen(false)}
          >
            <Text
              accessibilityRole="header"
              variant="text18SB"
              color="primaryText"
              padding="spacing20"
              {...testID(`${testIDKey ?? ''}category_allocation`)}
            >
              {t('fund_details.category_allocation')}
            </Text>
            <FlatList
              data={holdings.filter(hasWeight)}
              keyExtractor={(_, idx) => String(idx)}
              renderItem={({ item: { labelColor: _, ...row }, index: idx }) => (
                <CategoryAllocationRow row={row} idx={idx} testIDKey={testIDKey} />
              )}
              contentContainerStyle={styles.list}
            />
          </BottomSheetModal>
        </>
      )}
    </AnalyticsCard>
  );
}

/**
 * A missing weight becomes NaN, and NaN > 0 is false, so it counts as no weight, just like 0.
 */
const hasWeight = ({ totalWeight }: CategoryRow) => Number(totalWeight) > 0;

interface CategoryAllocationRowProps {
  row: CategoryRow;
  /**
   * The position in the list being drawn, used for test IDs. With weights of 40, 0 and 25, the
   * last row has index 2 in the card but 1 in the sheet, which filters before numbering.
   */
  idx: number;
  testIDKey?: string;
}

function CategoryAllocationRow({ row, idx, testIDKey }: CategoryAllocationRowProps) {
  // The card passes its rows unfiltered, so this check is what keeps empty bars out of it. For the
  // sheet, the filter has already done so, which also avoids gaps between the list's items.
  if (!hasWeight(row)) return null;
  // The weight is a percentage from 0 to 100: it is shown as text with a percent sign and also
  // sets the length of the bar.
  const { instrumentCategoryName = '', totalWeight = 0, labelColor = 'homeIconColor' } = row;
  return (
    <AllocationBar
      name={instrumentCategoryName}
      value={`${toFixedNumber(totalWeight, 2)}%`}
      percentage={totalWeight}
      color={colors[labelColor]}
      nameKey={
        testIDKey
          ? `${testIDKey}_instrumentCategoryName_${idx}`
          : ids.dashboard_flow_analytics_accordion_overall_graph_label + idx
      }
      valueKey={
        testIDKey
          ? `${testIDKey}_instrumentCategoryWeight_${idx}`
          : ids.dashboard_flow_analytics_accordion_overall_graph_category_allocation_value + idx
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: scale(16), paddingHorizontal: spacing.spacing20, paddingBottom: spacing.spacing20 },
});
