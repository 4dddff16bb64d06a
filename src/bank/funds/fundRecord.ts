import { array, boolean, type Infer, nullable, number, object, required, string } from '#/core/schema';

/**
 * The days and amounts that a scheme allows for a plan. There may be several settings for one kind of plan, by amount.
 */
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
  /** In per cent; annualised from one year on. */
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

/** A scheme as it appears in lists. */
export const SchemeListItem = object({
  ...scheme,
  instrumentIsNfo: boolean,
  /** The period in which a new fund is on offer. */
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

/** Everything about one scheme. Missing fields are unknown. */
export const FundDetailData = object({
  ...scheme,
  /** The code by which the bank finds the scheme's documents. */
  instrumentTarvexCode: string,
  instrumentCategorySuitability: object({ riskProfileIds: array(number) }),
  /** With 2, the scheme takes no orders for existing holdings. */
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
  /** Only set if the scheme was requested for an account. */
  accountHasHoldingsForScheme: boolean,
});
export type FundDetailData = Infer<typeof FundDetailData>;
