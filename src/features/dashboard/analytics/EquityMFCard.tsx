import { useTranslation } from 'react-i18next';
import type { UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import { mergeByName, OTHERS } from './allocations';
import { BarAllocationChart } from './BarAllocationChart';
import { MarketCapDistribution } from './MarketCapDistribution';
import { SecurityExposure } from './SecurityExposure';

/** The shares of companies in the customer's funds. */
export function EquityMFCard({ analytics }: { analytics: UnderlyingHoldingAnalytics }) {
  const { t } = useTranslation();
  const securities = analytics.equityAggregateExposure ?? [];
  return (
    <>
      <MarketCapDistribution marketCapDistribution={analytics.equityMarketCapDistribution} />
      <BarAllocationChart
        iconName="sectorAllocation"
        title={t('fund_details.sector_allocation')}
        allocations={mergeByName(
          analytics.equitySectorDistribution,
          ({ childSectorName }) => childSectorName || OTHERS,
        )}
      />
      <SecurityExposure
        label="Equity"
        weightKey="equityExposure"
        securityData={securities}
        tableData={securities.filter(({ childSectorName }) => childSectorName)}
      />
    </>
  );
}
