import {
  array,
  defaultToEmpty,
  type Infer,
  number,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';

/** A scheme that the bank's analysts propose, with its share of the SIP or lump sum. */
export const BasketInstrument = object({
  instrumentId: required(number),
  name: string,
  fullName: string,
  basketId: required(number),
  /** 0 to 1. */
  weight: required(number),
  /** 1 monthly, 2 once. In a cart it is the other way round. */
  investmentTypeId: number,
  amcId: number,
  minInvestmentAmount: number,
  maxInvestmentAmount: number,
  purchaseAmountMultiplier: number,
  /** "14:00:00" */
  purchaseCutoffTime: string,
  instrumentRecommendationType: number,
  systematicMethodSettings: array(
    object({
      systematicMethodType: number,
      frequency: number,
      /** "1,5,10" */
      dates: string,
      minInstallmentAmount: number,
      maxInstallmentAmount: number,
      multiplier: number,
    }),
  ),
  /** The customer's folios with the fund house. */
  serviceProviderList: array(
    object({ existingInvestment: number, serviceProviderAccountId: number, folioNumber: string }),
  ),
});
export type BasketInstrument = Infer<typeof BasketInstrument>;

const AssetCategoryWeight = object({ name: string, weight: number });
export type AssetCategoryWeight = Infer<typeof AssetCategoryWeight>;

/** A missing list means that no schemes are proposed. One that can't be read must not pass for an empty basket. */
const model = defaultToEmpty(object({ instruments: required(withDefault([], array(BasketInstrument))) }));
const assets = array(AssetCategoryWeight);

export const ModelPortfolioBasket = object({
  model: required(object({ sip: required(model), lumpsum: required(model) })),
  assetDatafromCategory: object({ sip: assets, lumpsum: assets }),
});
export type ModelPortfolioBasket = Infer<typeof ModelPortfolioBasket>;
