/*
 * Frames a stacked bar chart with a header that has an icon, a title and optionally a subtitle and
 * an info button. The kind of allocation selects the icon and also forms the test IDs of the
 * header and the chart. The card keeps no state: a press on the info button hands the title to the
 * caller, which shows the explanation.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { type ColorName, colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { AssetAllocationIcon, CategoryAllocationIcon, ProductAllocationIcon } from '#/icons';
import { HStackedBarChart, type LabelColor } from './HStackedBarChart';
import type { Share } from './shares';

/**
 * The keys define the allowed kinds, so a new entry here extends the type below as well.
 */
const ALLOCATION_ICONS = {
  product: { Icon: ProductAllocationIcon, id: 'product_allocation_icon' },
  asset: { Icon: AssetAllocationIcon, id: 'asset_allocation_icon' },
  categoryAllocation: { Icon: CategoryAllocationIcon, id: 'category_allocation_icon' },
};

export type AllocationKind = keyof typeof ALLOCATION_ICONS;

export interface AllocationCardProps {
  /**
   * Also the prefix of the test IDs: 'asset' gives asset_title here and asset_dot_0 in the chart's
   * legend. Two cards of the same kind on one screen would share their IDs.
   */
  icon: AllocationKind;
  title: string;
  titleColor?: ColorName;
  subTitle?: string;
  /**
   * With an empty list the chart draws nothing, but the header still appears; a caller that wants
   * no card must leave it out itself.
   */
  data: Share[];
  /** Without it, there is no info icon. */
  onInfoIconPress?: (title: string) => void;
  /**
   * Passed on to the legend, which then puts each entry on a row of its own.
   */
  showOneLabelInRow?: boolean;
  chartColors?: readonly LabelColor[];
  /**
   * Applied after the card's own style, so it can override the margins and the padding.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** An allocation of the customer's money, such as the one by asset. */
export function AllocationCard({
  icon,
  title,
  titleColor = 'primaryText',
  subTitle,
  data,
  onInfoIconPress,
  showOneLabelInRow,
  chartColors,
  customStyle,
}: AllocationCardProps) {
  const { Icon, id } = ALLOCATION_ICONS[icon];
  return (
    <Box style={[styles.card, customStyle]}>
      <Box flexDirection="row" alignItems="center" marginBottom="spacing14">
        <Box {...testID(id)}>
          <Icon width={scale(24)} height={scale(24)} />
        </Box>
        <Box flex={1} marginHorizontal="spacing8">
          <Text accessibilityRole="header" variant="text14SB" color={titleColor} {...testID(`${icon}_title`)}>
            {title}
          </Text>
          {Boolean(subTitle) && (
            <Text variant="text10" color="darkGrayText" {...testID(`${icon}_sub_title`)}>
              {subTitle}
            </Text>
          )}
        </Box>
        {onInfoIconPress && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={title}
            hitSlop={12}
            onPress={() => onInfoIconPress(title)}
          >
            <InfoIcon width={20} height={20} color={colors.darkGrayText} />
          </TouchableOpacity>
        )}
      </Box>
      <HStackedBarChart
        data={data}
        title={title}
        showOneLabelInRow={showOneLabelInRow}
        chartColors={chartColors}
        testIDKey={icon}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    marginHorizontal: spacing.spacing20,
    padding: spacing.spacing14,
  },
});
