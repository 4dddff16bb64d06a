import { list, needed, number, type Read, record, text } from '#/core/records';

/** A scheme that the bank's analysts propose, with its share of the SIP or lump sum. */
export const BasketInstrument = record({
  instrumentId: needed(number),
  name: text,
  fullName: text,
  basketId: needed(number),
  /** 0 to 1. */
  weight: needed(number),
  /** 1 monthly, 2 once. In a cart it is the other way round. */
  investmentTypeId: needed(number),
  amcId: number,
  minInvestmentAmount: number,
  maxInvestmentAmount: number,
  purchaseAmountMultiplier: number,
  /** "14:00:00" */
  purchaseCutoffTime: text,
  instrumentRecommendationType: number,
  systematicMethodSettings: list(
    record({
      systematicMethodType: number,
      frequency: number,
      /** "1,5,10" */
      dates: text,
      minInstallmentAmount: number,
      maxInstallmentAmount: number,
      multiplier: number,
    }),
  ),
  /** The customer's folios with the fund house. */
  serviceProviderList: list(
    record({ existingInvestment: number, serviceProviderAccountId: number, folioNumber: text }),
  ),
});
export type BasketInstrument = Read<typeof BasketInstrument>;

const AssetCategoryWeight = record({ name: text, weight: number });
export type AssetCategoryWeight = Read<typeof AssetCategoryWeight>;

const model = record({ instruments: list(BasketInstrument) });
const assets = list(AssetCategoryWeight);

export const ModelPortfolioBasket = record({
  model: needed(record({ sip: model, lumpsum: model })),
  assetDatafromCategory: record({ sip: assets, lumpsum: assets }),
});
export type ModelPortfolioBasket = Read<typeof ModelPortfolioBasket>;
