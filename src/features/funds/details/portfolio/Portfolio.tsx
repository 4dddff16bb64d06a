import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useFundAnalytics, useFundHoldings } from '#/bank/funds/fundQueries';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { SectionErrorBoundaries } from '#/components/global/layout/SectionErrorBoundaries';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { testIds } from '#/components/global/testIds';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { CategoryAllocations } from '#/features/allocation/CategoryAllocations';
import { InvestmentDetail } from '#/features/allocation/InvestmentDetail';
import { SectorAllocationIcon } from '#/icons';
import { PieAllocationsChart } from '../../PieAllocationsChart';
import { byWeight, sectorsOf } from '../../slices';
import {
  AssetTypeId,
  fundAssetAllocationColor,
  fundCategoryAllocationColor,
  getCategoryAllocationArray,
  getFormattedEffectiveDate,
  getGroupedArrayByAssetName,
  groupByChildRating,
} from '../fundComposition';
import { SectionCard } from '../SectionCard';
import { EquityPortfolioFundamentals } from './EquityPortfolioFundamentals';
import { PeerComparison } from './PeerComparison';
import { Securities } from './Securities';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_details;

const SECTORS_SHOWN = 4;

/** The dashboard's cards have margins, which this page sets itself. */
const styles = StyleSheet.create({ card: { marginHorizontal: 0, marginVertical: 0 } });
const CARD_PROPS = {
  titleColor: 'darkGrayText',
  showOneLabelInRow: true,
  isInfoIconRequired: false,
  customStyle: styles.card,
} as const;

/** The fund's holdings, and how it compares with similar funds. */
export function Portfolio({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  const { holdings: received, ...holdingsLoad } = useFundHoldings(fund.instrumentId);
  const { analytics, ...analyticsLoad } = useFundAnalytics(fund.instrumentId);
  const holdings = byWeight(received ?? []);
  const hasHoldings = holdings.length > 0;
  const portfolioDate = getFormattedEffectiveDate(received) ?? HYPHEN_PLACEHOLDER;
  const date = `${t('fund_details.as_of_date')} ${portfolioDate}`;

  const isEquity = fund.assetId === AssetTypeId.Equity;
  const sectors = sectorsOf(holdings);
  const hasSectors = (isEquity || fund.assetId === AssetTypeId.Hybrid) && sectors.length > 0;
  return (
    <SectionErrorBoundaries>
      {!received && <QueryGate isSmall queries={[holdingsLoad]} />}
      <InvestmentDetail
        {...CARD_PROPS}
        overallAssetDistributionfromCategory={getGroupedArrayByAssetName(holdings)}
        subTitle={portfolioDate}
        chartColors={fundAssetAllocationColor}
      />
      <InvestmentDetail
        {...CARD_PROPS}
        overallAssetDistributionfromCategory={getCategoryAllocationArray(fund, t)}
        title={t(isEquity ? 'analytics.market_cap_distribution' : 'fund_details.category_allocation')}
        imageIcon="categoryAllocation"
        subTitle={date}
        chartColors={fundCategoryAllocationColor}
      />
      {hasHoldings && fund.assetId === AssetTypeId.Debt && (
        <CategoryAllocations
          isRatingClassification
          isVisibleTop5={false}
          holdings={groupByChildRating(holdings)}
          subTitle={portfolioDate}
          titleColor={CARD_PROPS.titleColor}
          testIDKey={testIds.fundDetailsFlow.fund_details.fund_details_category_allocation}
          commonStyle={styles.card}
        />
      )}
      {hasSectors && (
        <SectionCard
          Icon={SectorAllocationIcon}
          title={t('fund_details.sector_allocation')}
          subTitle={date}
          iconKey={ids.fund_details_sector_allocation_icon}
          titleKey={ids.fund_details_sector_allocation_title}
          subTitleKey={ids.fund_details_sector_allocation_effective_date}
        >
          <PieAllocationsChart
            allocations={sectors}
            showMax={SECTORS_SHOWN}
            testIDKey={ids.fund_details_sector_allocation}
          />
        </SectionCard>
      )}
      {hasHoldings && <Securities holdings={holdings} effectiveDate={date} />}
      {analytics ? <PeerComparison analytics={analytics} /> : <QueryGate isSmall queries={[analyticsLoad]} />}
      {hasHoldings && analytics && (
        <EquityPortfolioFundamentals
          fund={fund}
          holdings={holdings}
          analytics={analytics}
          effectiveDate={date}
        />
      )}
    </SectionErrorBoundaries>
  );
}
