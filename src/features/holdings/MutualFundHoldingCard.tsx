import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { InstrumentTitleWithIcon } from '#/components/global/lists/InstrumentTitleWithIcon';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import FontIcon from '#/components/global/pictures/FontIcon';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { customCurrencyFormatter, toFixedNumber } from '#/core/money/money';
import { CardLabelValue } from './CardLabelValue';

interface MutualFundHoldingCardProps {
  item: HoldingsRow;
  index: number;
  /** Undefined unless holdings are being selected. */
  isSelected?: boolean;
  onPress: (item: HoldingsRow) => void;
}

/** A scheme that the customer holds. If it has been sold completely, nothing is shown. */
export const MutualFundHoldingCard = memo(function MutualFundHoldingCard({
  item,
  index,
  isSelected,
  onPress,
}: MutualFundHoldingCardProps) {
  const { t } = useTranslation();
  const { totalCurrentValue = 0, totalInvestedAmount, percentageProfitLoss } = item;
  if (totalCurrentValue <= 0) return null;
  return (
    <TouchableOpacity
      accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
      aria-checked={isSelected}
      onPress={() => onPress(item)}
      style={[styles.card, index === 0 && styles.first]}
    >
      {item.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && <RecommendedBadge />}
      <Box flexDirection="row" alignItems="center" gap={spacing.spacing12}>
        {isSelected !== undefined && (
          <FontIcon
            name={isSelected ? 'square-check' : 'square'}
            type={isSelected ? 'solid' : 'regular'}
            size={20}
            color={isSelected ? colors.primaryBtn : colors.stepperBorder}
          />
        )}
        <InstrumentTitleWithIcon
          insName={item.instrumentFullName || item.instrumentName}
          serviceProviderId={item.serviceProviderId}
          testIdKey={`${testIds.dashboardFlow.holdingTab.dashboard_flow_holding_tab_list_item_name}${index}`}
          customMarginForTitleWithIcon="spacing16"
          boxStyle={styles.title}
        />
      </Box>
      <Box flexDirection="row" gap={spacing.spacing16}>
        <CardLabelValue
          label={t('dashboard.invested_value')}
          value={totalInvestedAmount ? customCurrencyFormatter(totalInvestedAmount) : '0'}
          valueTextVariant="text14M"
        />
        <CardLabelValue
          label={t('dashboard.market_value')}
          value={customCurrencyFormatter(totalCurrentValue)}
          changeValue={percentageProfitLoss === undefined ? '' : `${toFixedNumber(percentageProfitLoss, 2)}%`}
          valueTextVariant="text14M"
        />
      </Box>
    </TouchableOpacity>
  );
});

const BAND = { width: 10, color: colors.lightTertiaryPrimary };

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing12,
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing12,
    backgroundColor: colors.mainBackground,
    borderColor: BAND.color,
    borderBottomWidth: BAND.width,
  },
  first: { borderTopWidth: BAND.width },
  title: { flex: 1 },
});
