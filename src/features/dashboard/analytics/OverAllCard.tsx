import { testIds } from '#/components/global/testIds';
import type { UnderlyingHoldingAnalytics } from '#/features/portfolio/types';
import { CategoryAllocations } from '../CategoryAllocations';
import { InvestmentDetail } from '../InvestmentDetail';
import { SecurityExposure } from './SecurityExposure';

/** All that the customer's funds hold. */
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
