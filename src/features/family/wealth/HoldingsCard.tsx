import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { Separator } from '#/components/global/layout/separators';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER, RECOMMENDATIONTYPE } from '#/core/constants';
import { shorthandFormatter, shorthandFormatterWithCurrency, truncateDecimal } from '#/core/money/money';
import { pushOnce } from '#/core/navigation/navigation';
import { PRODUCT } from '#/core/user/account';
import { CardLabelValue } from '#/features/holdings/CardLabelValue';
import { SVGIcon } from '#/icons';

const ids = testIds.familyWealthFlow;

/** A fund that somebody in the family holds. A press expands it, and its name opens the fund's page. */
export function HoldingsCard({ item }: { item: HoldingsRow }) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const { instrumentId, serviceProviderId, percentageProfitLoss, xirr } = item;
  const amount = (value?: number) => (value ? shorthandFormatterWithCurrency(value) : HYPHEN_PLACEHOLDER);
  const toggle = () => setIsExpanded(!isExpanded);
  const openFund = () => {
    if (instrumentId && item.productId === PRODUCT.mutualFunds) pushOnce('fund_details', { instrumentId });
    else toggle();
  };
  return (
    <Box style={styles.card}>
      {item.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && <RecommendedBadge />}
      <Box style={styles.row}>
        <TouchableOpacity accessibilityRole="button" onPress={openFund} style={[styles.row, styles.name]}>
          <SVGIcon xml={serviceProviderId} width={scale(38)} height={scale(38)} />
          <Text variant="text14SB" color="primaryText" flex={1} {...testID(ids.holding_card_instrument_name)}>
            {item.instrumentFullName || item.instrumentName}
          </Text>
        </TouchableOpacity>
        <CollapsibleHeading
          isOpen={isExpanded}
          accessibilityLabel={t(isExpanded ? 'goal.view_less' : 'goal.view_more')}
          onPress={toggle}
        />
      </Box>
      <TouchableOpacity accessible={false} focusable={false} onPress={toggle} style={styles.figures}>
        <Separator marginVertical="spacing0" />
        <Box style={styles.row}>
          <CardLabelValue
            label={t('family_wealth.market_value')}
            value={amount(item.totalCurrentValue)}
            valueTextVariant="text14M"
            labelTestId={ids.holding_card_mv}
            valueTestId={ids.holding_card_cv}
          />
          <CardLabelValue
            label={t('family_wealth.gain')}
            value={amount(item.absoluteProfitLoss)}
            changeValue={
              percentageProfitLoss === undefined ? '' : `${shorthandFormatter(percentageProfitLoss)}%`
            }
            valueTextVariant="text14M"
            labelTestId={ids.holding_card_gain}
            valueTestId={ids.holding_card_gain_percent}
          />
        </Box>
        {isExpanded && (
          <>
            <Separator marginVertical="spacing0" />
            <Box style={styles.row}>
              <CardLabelValue
                label={t('family_wealth.invested_value')}
                value={amount(item.totalInvestedAmount)}
                valueTextVariant="text14M"
                labelTestId={ids.holding_card_iv}
                valueTestId={ids.holding_card_tia}
              />
              {Boolean(xirr) && (
                <CardLabelValue
                  label={t('family_wealth.xirr')}
                  value={`${truncateDecimal(xirr)}%`}
                  valueTextVariant="text14M"
                  labelTestId={ids.holding_card_xirr}
                  valueTestId={ids.holding_card_xirr_value}
                />
              )}
            </Box>
          </>
        )}
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.spacing12, padding: spacing.pageSpacing },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
  name: { flex: 1 },
  figures: { gap: spacing.spacing12 },
});
