import { useTranslation } from 'react-i18next';
import type { UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { mergeByName, OTHERS } from './allocations';
import { BarAllocationChart } from './BarAllocationChart';
import { SecurityExposure } from './SecurityExposure';

/** The bonds and similar securities in the customer's funds. */
export function DebtMFCard({ analytics }: { analytics: UnderlyingHoldingAnalytics }) {
  const { t } = useTranslation();
  const { averageMaturity, modDuration, yieldToMaturity } = analytics.debtPortfolioStatistics ?? {};
  return (
    <>
      <BarAllocationChart
        iconName="characteristics"
        title={t('analytics.characteristics')}
        debtGraph
        allocations={[
          {
            name: t('analytics.portfolio_avg'),
            percentage: Number(averageMaturity) || 0,
            showPercentage: false,
          },
          { name: t('analytics.portfolio_mod'), percentage: Number(modDuration) || 0, showPercentage: false },
          {
            name: t('analytics.portfolio_ytm'),
            percentage: Number(yieldToMaturity) || 0,
            showPercentage: true,
          },
        ]}
      />
      <BarAllocationChart
        iconName="instrumentTypeAllocation"
        title={t('analytics.instrument_type_allocation')}
        allocations={mergeByName(
          analytics.debtInstrumentTypeDistribution,
          ({ childAssetClassificationName }) => childAssetClassificationName || HYPHEN_PLACEHOLDER,
        )}
      />
      <BarAllocationChart
        iconName="ratingProfile"
        title={t('analytics.ratingLabel')}
        allocations={mergeByName(
          analytics.debtRatingDistribution?.filter(({ totalWeight }) => Number(totalWeight) >= 0),
          ({ childRatingName }) => childRatingName || OTHERS,
        )}
      />
      <SecurityExposure
        label="Debt"
        weightKey="debtExposure"
        securityData={(analytics.debtAggregateExposure ?? []).filter(
          ({ childInstrumentName }) => childInstrumentName,
        )}
      />
    </>
  );
}
