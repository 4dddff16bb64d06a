import { flag, list, needed, number, orNull, type Read, record, text } from '#/core/records';

/** On which days, and for how much, a plan can run in a scheme. There may be several for one kind of plan, by amount. */
export const SystematicSetting = record({
  /** 1 SIP, 2 STP, 3 SWP. */
  systematicMethodType: number,
  /** 4 is monthly. */
  frequency: number,
  /** "1,5,10" */
  dates: text,
  minInstallmentAmount: number,
  maxInstallmentAmount: number,
  multiplier: number,
  minInstallmentNumber: number,
  maxInstallmentNumber: number,
});
export type SystematicSetting = Read<typeof SystematicSetting>;

const scheme = {
  instrumentId: needed(number),
  instrumentName: text,
  instrumentFullName: text,
  serviceProviderId: number,
  assetId: number,
  assetName: text,
  instrumentCategoryId: number,
  /** "Equity: Large Cap" */
  instrumentCategoryName: text,
  instrumentCategoryShortName: text,
  /** "Z" growth, "Y" reinvestment, "N" payout, "B" bonus. */
  mutualFundsReinvestmentFlag: text,
  /** In per cent; a year at a time from one year on. */
  mutualFundsReturnFor1Year: number,
  mutualFundsReturnFor3Year: number,
  mutualFundsReturnFor5Year: number,
  /** Crores of rupees. */
  corpus: number,
  fundRating: number,
  /** A value of RECOMMENDATIONTYPE. */
  instrumentRecommendationType: number,
  mutualFundsIsPurchaseAllowed: flag,
  mutualFundsIsSIPAllowed: flag,
  mutualFundsMinSIPAmount: number,
};

/** A scheme as lists show it. */
export const SchemeListItem = record({
  ...scheme,
  instrumentIsNfo: flag,
  /** While a new fund is on offer. */
  mutualFundsIssueOpenDate: text,
  mutualFundsIssueCloseDate: text,
});
export type SchemeListItem = Read<typeof SchemeListItem>;

const FundManagerInfo = record({
  fundManagerName: text,
  fundManagerSince: text,
  fundManagerEducation: text,
  fundManagerExperience: text,
  fundHandlingDetails: list(record({ instrumentName: text, dateFrom: text })),
});
export type FundManagerInfo = Read<typeof FundManagerInfo>;

/** Everything about one scheme. What is missing isn't known. */
export const FundDetailData = record({
  ...scheme,
  /** By which the bank finds its documents. */
  instrumentTarvexCode: text,
  instrumentCategorySuitability: record({ riskProfileIds: list(number) }),
  /** 2 takes no orders for what is held already. */
  mutualFundsPlanType: number,
  instrumentLastPrice: number,
  instrumentLastPriceDate: text,
  instrumentPercentageMovementFromPreviousPrice: number,
  mutualFundsReturnFor1Month: number,
  mutualFundsReturnFor3Month: number,
  mutualFundsReturnFor6Month: number,
  mutualFundsReturnFor2Year: number,
  mutualFundsReturnSinceLaunch: number,
  alpha: number,
  beta: number,
  sharpeRatio: number,
  sortinoRatio: number,
  standardDeviation: number,
  riskColourName: text,
  fundObjective: text,
  benchmarkInstrumentName: text,
  mutualFundsAllotmentDate: text,
  mutualFundsLockinPeriod: text,
  expenseRatio: number,
  mutualFundsExitLoad: text,
  /** Shares by company size, in per cent; null where companies have no such sizes. */
  giantMarketCapPercentage: orNull(number),
  largeMarketCapPercentage: orNull(number),
  midMarketCapPercentage: orNull(number),
  smallMarketCapPercentage: orNull(number),
  tinyMarketCapPercentage: orNull(number),
  cashOthersMarketCapPercentage: orNull(number),
  averageMaturity: number,
  yieldToMaturity: number,
  modDuration: number,
  fundDividendData: list(record({ recordDate: text, percentageRsPerUnit: number })),
  fundManagerDetails: list(FundManagerInfo),
  serviceProviderName: text,
  email: text,
  phone: text,
  website: text,
  serviceProviderAddressLine1: text,
  serviceProviderAddressLine2: text,
  serviceProviderAddressLine3: text,
  city: text,
  pincode: text,
  mutualFundsIsRedemptionAllowed: flag,
  mutualFundsIsSwitchOutAllowed: flag,
  mutualFundsIsSwitchInAllowed: flag,
  mutualFundsIsSWPAllowed: flag,
  mutualFundsIsSTPAllowed: flag,
  mutualFundsMinInvestmentAmount: number,
  mutualFundsMaxInvestmentAmount: number,
  mutualFundsMinAdditionalInvestmentAmount: number,
  mutualFundsMaxAdditionalInvestmentAmount: number,
  mutualFundsPurchaseAmountMultiplier: number,
  mutualFundsMaxSIPAmount: number,
  mutualFundsMinRedemptionAmount: number,
  mutualFundsMaxRedemptionAmount: number,
  mutualFundsRedemptionAmountMultiplier: number,
  mutualFundsMinRedemptionQuantity: number,
  mutualFundsMaxRedemptionQuantity: number,
  mutualFundsRedemptionQuantityMultiplier: number,
  /** "14:00:00" */
  purchaseCutoffTime: text,
  mutualFundsSystematicSettings: list(SystematicSetting),
  /** Known where the scheme was asked for with an account. */
  accountHasHoldingsForScheme: flag,
});
export type FundDetailData = Read<typeof FundDetailData>;
