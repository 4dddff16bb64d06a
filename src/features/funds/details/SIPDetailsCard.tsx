import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { cardFrame } from '#/components/global/commonStyles';
import { InstrumentTitleWithIcon } from '#/components/global/lists/InstrumentTitleWithIcon';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { spacing } from '#/components/global/theme/spacing';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import { ChipListRow } from '#/features/systematicPlans/ChipListRow';
import { REINVESTMENT_OPTIONS } from '../figures';
import type { FundDetailData } from '../fundRecord';

/** A fund's name, house and kind. */
export const SIPDetailsCard = ({ fund, children }: { fund: FundDetailData; children: ReactNode }) => (
  <Box style={styles.card}>
    {fund.instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && <RecommendedBadge />}
    <InstrumentTitleWithIcon
      insName={fund.instrumentFullName || fund.instrumentName}
      serviceProviderId={fund.serviceProviderId}
      labelVariant="text18Bold"
      labelLineHeight={24}
      iconSize={48}
      customMarginForTitleWithIcon="spacing16"
    />
    <ChipListRow
      color="darkGrayText"
      arrData={[
        fund.assetName,
        fund.instrumentCategoryName?.split(': ')[1],
        REINVESTMENT_OPTIONS[fund.mutualFundsReinvestmentFlag ?? ''],
      ]}
    />
    {children}
  </Box>
);

const styles = StyleSheet.create({
  card: { ...cardFrame, gap: spacing.spacing12, padding: spacing.spacing16 },
});
