/*
 * Loads a fund's holdings and analytics with two separate queries and turns them into a column of
 * cards. The holdings are sorted once, and that list feeds the asset, rating and sector charts as
 * well as the securities; the company sizes come from the fund record instead and needn't wait for
 * either query. Each query has its own Gate, so a slow or failed one doesn't hide what the other
 * brought. Only the fundamentals at the end need both.
 */
import { useTranslation } from 'react-i18next';
import { Gate } from '#/components/global/notices/Gate';
import { Sections } from '#/components/global/Sections';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import {
  AssetTypeId,
  getCategoryAllocationArray,
  getFormattedEffectiveDate,
  groupByChildRating,
} from '#/core/fundComposition';
import type { FundDetailData } from '#/features/fund-discovery/fundRecord';
import {
  AssetAllocationIcon,
  CategoryAllocationIcon,
  RatingClassificationIcon,
  SectorAllocationIcon,
} from '#/icons';
import { EquityPortfolioFundamentals } from './EquityPortfolioFundamentals';
import { PeerComparison } from './PeerComparison';
import { PieAllocationsChart } from './PieAllocationsChart';
import { useFundAnalytics, useFundHoldings } from './queries';
import { SectionCard } from './SectionCard';
import { Securities } from './Securities';
import { byWeight, OTHERS, shareBy } from './slices';

/**
 * A limit for the sector chart alone; the other charts here pass none.
 */
const SECTORS_SHOWN = 4;

/** What the fund holds, and how it stands among its like. */
export function Portfolio({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  // `received` stays undefined until there is an answer, whereas an empty array is an answer with
  // no holdings. The Gate below tests for the first, so a fund without holdings shows neither the
  // Gate nor the cards built on them. The rest of the result is what the Gate gets as the load's
  // state.
  const { holdings: received, ...holdingsLoad } = useFundHoldings(fund.instrumentId);
  const { analytics, ...analyticsLoad } = useFundAnalytics(fund.instrumentId);
  // The empty fallback lets everything derived below run before the holdings have arrived.
  const holdings = byWeight(received ?? []);
  const hasHoldings = holdings.length > 0;
  // With no date to be had, the subtitle ends in the placeholder. The company size card can show
  // it that way while the holdings are still loading.
  const date = `${t('fund_details.as_of_date')} ${getFormattedEffectiveDate(received) ?? HYPHEN_PLACEHOLDER}`;

  const isEquity = fund.assetId === AssetTypeId.Equity;
  // A missing weight becomes 0, and the card appears only if some percentage is above 0. Weights
  // of 60, 0 and undefined show it; 0 and undefined alone don't.
  const companySizes = getCategoryAllocationArray(fund, t).map(({ name, weight }) => ({
    name,
    percentage: weight ?? 0,
  }));
  // Worked out for any fund, but shown only for debt funds.
  const ratings = groupByChildRating(holdings).map(({ instrumentCategoryName, totalWeight }) => ({
    name: instrumentCategoryName,
    percentage: totalWeight,
  }));
  // The OTHERS group is dropped before the length is tested, so a fund whose holdings all fall
  // into it gets no sector card.
  const sectors = shareBy('childSectorName', holdings).filter(({ name }) => name !== OTHERS);
  const hasSectors = (isEquity || fund.assetId === AssetTypeId.Hybrid) && sectors.length > 0;
  return (
    <Sections>
      {!received && <Gate isSmall loads={[holdingsLoad]} />}
      {hasHoldings && (
        <SectionCard Icon={AssetAllocationIcon} title={t('common.asset_allocation')} subTitle={date}>
          <PieAllocationsChart allocations={shareBy('childAssetName', holdings)} />
        </SectionCard>
      )}
      {companySizes.some(({ percentage }) => percentage > 0) && (
        <SectionCard
          Icon={CategoryAllocationIcon}
          title={t(isEquity ? 'analytics.market_cap_distribution' : 'fund_details.category_allocation')}
          subTitle={date}
        >
          <PieAllocationsChart allocations={companySizes} />
        </SectionCard>
      )}
      {hasHoldings && fund.assetId === AssetTypeId.Debt && (
        <SectionCard
          Icon={RatingClassificationIcon}
          title={t('fund_details.rating_classification')}
          subTitle={date}
        >
          <PieAllocationsChart allocations={ratings} />
        </SectionCard>
      )}
      {hasSectors && (
        <SectionCard Icon={SectorAllocationIcon} title={t('fund_details.sector_allocation')} subTitle={date}>
          <PieAllocationsChart
            allocations={sectors}
            showMax={SECTORS_SHOWN}
            testIDKey="fund_details_sector_allocation"
          />
        </SectionCard>
      )}
      {hasHoldings && <Securities holdings={holdings} effectiveDate={date} />}
      {analytics ? <PeerComparison analytics={analytics} /> : <Gate isSmall loads={[analyticsLoad]} />}
      {hasHoldings && analytics && (
        <EquityPortfolioFundamentals {...{ fund, holdings, analytics }} effectiveDate={date} />
      )}
    </Sections>
  );
}
