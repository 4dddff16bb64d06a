import type { UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import { testIds } from '#/components/global/testIds';
import { CategoryAllocations } from '#/features/allocation/CategoryAllocations';
import { InvestmentDetail } from '#/features/allocation/InvestmentDetail';
import { SecurityExposure } from './SecurityExposure';

/** All securities in the customer's funds. */
export const OverAllCard = ({ analytics }: { analytics: UnderlyingHoldingAnalytics }) => (
  <>
    <InvestmentDetail
      overallAssetDistributionfromCategory={analytics.overallAssetDistributionfromCategory}
      showOneLabelInRow
    />
    <CategoryAllocations
      holdings={analytics.overallMFCategoryDistribution ?? []}
      testIDKey={testIds.fundDetailsFlow.fund_holding.overall_card_category_allocation}
    />
    <SecurityExposure
      label="Overall"
      weightKey="overallExposure"
      securityData={analytics.overAllAggregateExposure ?? []}
    />
  </>
);
