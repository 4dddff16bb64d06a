import { array, boolean, type Infer, nullable, number, object, required, string } from '#/core/schema';

/** On which days, and for how much, a plan can run in a scheme. There may be several for one kind of plan, by amount. */
export const SystematicSetting = object({
  /** 1 SIP, 2 STP, 3 SWP. */
  systematicMethodType: number,
  /** 4 is monthly. */
  frequency: number,
  /** "1,5,10" */
  dates: string,
  minInstallmentAmount: number,
  maxInstallmentAmount: number,
  multiplier: number,
  minInstallmentNumber: number,
  maxInstallmentNumber: number,
});
export type SystematicSetting = Infer<typeof SystematicSetting>;

const scheme = {
  instrumentId: required(number),
  instrumentName: string,
  instrumentFullName: string,
  serviceProviderId: number,
  assetId: number,
  assetName: string,
  instrumentCategoryId: number,
  /** "Equity: Large Cap" */
  instrumentCategoryName: string,
  instrumentCategoryShortName: string,
  /** "Z" growth, "Y" reinvestment, "N" payout, "B" bonus. */
  mutualFundsReinvestmentFlag: string,
  /** In per cent; a year at a time from one year on. */
  mutualFundsReturnFor1Year: number,
  mutualFundsReturnFor3Year: number,
  mutualFundsReturnFor5Year: number,
  /** Crores of rupees. */
  corpus: number,
  fundRating: number,
  /** A value of RECOMMENDATIONTYPE. */
  instrumentRecommendationType: number,
  mutualFundsIsPurchaseAllowed: boolean,
  mutualFundsIsSIPAllowed: boolean,
  mutualFundsMinSIPAmount: number,
};

/** A scheme as lists show it. */
export const SchemeListItem = object({
  ...scheme,
  instrumentIsNfo: boolean,
  /** While a new fund is on offer. */
  mutualFundsIssueOpenDate: string,
  mutualFundsIssueCloseDate: string,
});
export type SchemeListItem = Infer<typeof SchemeListItem>;

const FundManagerInfo = object({
  fundManagerName: string,
  fundManagerSince: string,
  fundManagerEducation: string,
  fundManagerExperience: string,
  fundHandlingDetails: array(object({ instrumentName: string, dateFrom: string })),
});
export type FundManagerInfo = Infer<typeof FundManagerInfo>;

/** Everything about one scheme. What is missing isn't known. */
export const FundDetailData = object({
  ...scheme,
  /** By which the bank finds its documents. */
  instrumentTarvexCode: string,
  instrumentCategorySuitability: object({ riskProfileIds: array(number) }),
  /** 2 takes no orders for what is held already. */
  mutualFundsPlanType: number,
  instrumentLastPrice: number,
  instrumentLastPriceDate: string,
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
  riskColourName: string,
  fundObjective: string,
  benchmarkInstrumentName: string,
  mutualFundsAllotmentDate: string,
  mutualFundsLockinPeriod: string,
  expenseRatio: number,
  mutualFundsExitLoad: string,
  /** Shares by company size, in per cent; null where companies have no such sizes. */
  giantMarketCapPercentage: nullable(number),
  largeMarketCapPercentage: nullable(number),
  midMarketCapPercentage: nullable(number),
  smallMarketCapPercentage: nullable(number),
  tinyMarketCapPercentage: nullable(number),
  cashOthersMarketCapPercentage: nullable(number),
  averageMaturity: number,
  yieldToMaturity: number,
  modDuration: number,
  fundDividendData: array(object({ recordDate: string, percentageRsPerUnit: number })),
  fundManagerDetails: array(FundManagerInfo),
  serviceProviderName: string,
  email: string,
  phone: string,
  website: string,
  serviceProviderAddressLine1: string,
  serviceProviderAddressLine2: string,
  serviceProviderAddressLine3: string,
  city: string,
  pincode: string,
  mutualFundsIsRedemptionAllowed: boolean,
  mutualFundsIsSwitchOutAllowed: boolean,
  mutualFundsIsSwitchInAllowed: boolean,
  mutualFundsIsSWPAllowed: boolean,
  mutualFundsIsSTPAllowed: boolean,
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
  purchaseCutoffTime: string,
  mutualFundsSystematicSettings: array(SystematicSetting),
  /** Known where the scheme was asked for with an account. */
  accountHasHoldingsForScheme: boolean,
});
export type FundDetailData = Infer<typeof FundDetailData>;
