// What the bank's reporting services answer. Amounts are rupees; weights and returns are in per cent.

import type { SystematicDateSummary } from '#/features/systematicPlans/types';

/** The customer's totals by product. */
export interface DashboardTmv {
  data?: {
    totalTMV?: number | null;
    totalMF?: number | null;
    profitMF?: number | null;
    percentageProfitLossMF?: number | null;
    /** What was paid into deposits, and what they will pay out. */
    totalDeposit?: number | null;
    totalDepositMaturityAmount?: number | null;
    totalDemat?: number | null;
    hasDematAccount?: boolean;
  };
}

/** What holdings can be grouped by. */
export type HoldingField =
  | 'appUserId'
  | 'productId'
  | 'productName'
  | 'taxAssetId'
  | 'taxAssetName'
  | 'instrumentCategoryId'
  | 'instrumentCategoryName'
  | 'instrumentId'
  | 'instrumentName'
  | 'instrumentFullName'
  | 'goalId'
  | 'goalName'
  | 'serviceProviderAccountId'
  | 'serviceProviderAccountNumber'
  | 'serviceProviderId'
  | 'serviceProviderName'
  | 'assetId'
  | 'assetName';

export interface AggregatedHoldingsQuery {
  groupByConfigurations: { groupByConfigurations: { groupBy: HoldingField[] }[] };
  contextFilter: { appUserIds: (number | undefined)[] };
  searchFilter?: Record<string, unknown>;
  goalId?: number;
  limit?: number;
  offset?: number;
}

/** All holdings of one group, added up. It also has the fields that it was grouped by. */
export interface HoldingsRow {
  appUserId?: number;
  productId?: number;
  productName?: string;
  taxAssetId?: number;
  taxAssetName?: string;
  instrumentCategoryId?: number;
  instrumentCategoryName?: string;
  instrumentId?: number;
  instrumentName?: string;
  instrumentFullName?: string;
  goalId?: number;
  goalName?: string;
  /** Comes with the rows of goals. */
  goalType?: number;
  serviceProviderAccountId?: number;
  serviceProviderAccountNumber?: string;
  serviceProviderId?: number;
  serviceProviderName?: string;
  assetId?: number;
  assetName?: string;
  totalCurrentValue?: number;
  totalInvestedAmount?: number;
  absoluteProfitLoss?: number;
  percentageProfitLoss?: number;
  xirr?: number;
  /** The group's share of the whole. */
  weightPercentage?: number;
}

/** One scheme in one folio: for one goal, or for all. */
export interface FolioHolding {
  instrumentId?: number;
  instrumentName?: string;
  instrumentFullName?: string;
  /** A value of RECOMMENDATIONTYPE. */
  instrumentRecommendationType?: number;
  /** 1 while the scheme, or its fund house, takes orders. */
  instrumentStatus?: number;
  serviceProviderStatus?: number;
  serviceProviderId?: number;
  serviceProviderAccountId?: number;
  serviceProviderAccountNumber?: string;
  serviceProviderAccountIsHeldAway?: boolean;
  /** Who looks after a folio that is held elsewhere. */
  brokerType?: string;
  goalId?: number;
  goalName?: string;
  goalType?: number;
  goalTargetAmount?: number;
  goalEndDate?: string;
  /** Units, and how many of them can be sold now. */
  quantity?: number;
  sellableQuantity?: number;
  currentPricePerUnit?: number;
  instrumentLastPrice?: number;
  instrumentLastPriceDate?: string;
  instrumentMovementFromPreviousPrice?: number;
  instrumentPercentageMovementFromPreviousPrice?: number;
  totalInvestedAmount?: number;
  totalCurrentValue?: number;
  absoluteProfitLoss?: number;
  percentageProfitLoss?: number;
  xirr?: number;
  unrealizedShortTermCapitalGain?: number;
  unrealizedLongTermCapitalGain?: number;
}

/** One order for one fund. */
export interface TransactionRecord {
  orderItemId?: number;
  orderItemUniqueId?: string;
  /** The number that the customer quotes. */
  userTransactionNumber?: string;
  transactionTypeId?: number;
  transactionTypeName?: string;
  /** 1 lump sum or switch, 2 an instalment of a plan. */
  transactionSubType?: number;
  /** 1 buys, 2 sells, 0 neither. */
  holdingCalculationBuySellType?: number;
  transactionStatus?: number;
  transactionStatusLabel?: string;
  systematicMethodId?: number;
  /** 1 SIP, 2 STP, 3 SWP. */
  systematicMethodType?: number;
  instrumentId?: number;
  instrumentFullName?: string;
  instrumentCategoryShortName?: string;
  instrumentRecommendationType?: number;
  /** The other fund of a switch or transfer. */
  secondaryInstrumentId?: number;
  secondaryInstrumentFullName?: string;
  serviceProviderId?: number;
  serviceProviderAccountId?: number;
  /** Absent for a new folio. */
  serviceProviderAccountNumber?: string;
  goalId?: number;
  /** Rupees; absent for an order by units. */
  totalAmount?: number;
  quantity?: number;
  pricePerUnit?: number;
  navDate?: string;
  orderDate?: string;
  /** HH:mm:ss */
  orderTime?: string;
  transactionDate?: string;
  valueDate?: string;
  /** Why the payment, or the order, failed. */
  paymentDetailsRemarks?: string;
  remark?: string;
}

/** A fund house by which orders can be filtered. */
export interface ServiceProviderFilter {
  serviceProviderId?: number;
  serviceProviderName?: string;
}

/** A goal whose first orders are still being processed; it holds nothing yet. */
export interface GoalInProgress {
  id: number;
  type?: number;
  name?: string;
  goalCategory?: { icon?: string } | null;
  goalCategoryId?: number;
  targetAmount?: number;
  totalCurrentValue?: number;
}

export interface AggregatedHoldingsResponse {
  /** One result for each grouping, in the order in which they were asked for. */
  calculatedHoldings?: { data: HoldingsRow[]; total: number }[];
  goalsInProgress?: GoalInProgress[];
}

/** A security that the customer's funds hold underneath. */
export interface SecurityRow {
  childInstrumentName?: string;
  childAssetClassificationName?: string;
  childSectorName?: string;
  overallExposure?: number;
  equityExposure?: number;
  debtExposure?: number;
}

/** What the customer's funds hold underneath. */
export interface UnderlyingHoldingAnalytics {
  overallMFAssetDistribution?: { analyticsAssetName?: string; totalWeight?: number }[];
  overallMFCategoryDistribution?: { instrumentCategoryName?: string; totalWeight?: number }[];
  overallAssetDistributionfromCategory?: { name: string; weight: number }[];
  overAllAggregateExposure?: SecurityRow[];
  equityAggregateExposure?: SecurityRow[];
  equitySectorDistribution?: { childSectorName?: string; totalWeight?: number }[];
  equityMarketCapDistribution?: { childCapitalBucket?: string; totalWeight?: number }[];
  debtAggregateExposure?: SecurityRow[];
  debtRatingDistribution?: { childRatingName?: string; totalWeight?: number }[];
  debtInstrumentTypeDistribution?: { childAssetClassificationName?: string; totalWeight?: number }[];
  /** The first two in years, the yield in per cent. */
  debtPortfolioStatistics?: { averageMaturity?: number; modDuration?: number; yieldToMaturity?: number };
}

export interface DashboardTopLevelData {
  systematicData?: { sip?: SystematicDateSummary; stp?: SystematicDateSummary; swp?: SystematicDateSummary };
  /** By goal id: the counts and days of its own SIPs. The plans behind them are those of `systematicData`. */
  systematicDataForGoal?: Record<number, { sip?: SystematicDateSummary }>;
  pendingTxnData?: { totalPendingCount?: number; buyPendingAmount?: number; sellPendingAmount?: number };
}

export interface BankBalanceData {
  bankBalance?: number | null;
  bankAccountNo?: string;
  /** Why there is no balance to show, in the bank's words. */
  ErrorMsg?: string;
}
