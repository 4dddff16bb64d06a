import { ASSET_CLASS_TYPE_MAPPING, type AssetClass } from '../settings/constants';
import { getState } from '../store/state';

const isOffered = (type: string) => getState().app.channelAssetMapping.includes(type);

/** Whether the channel through which the customer came offers this class of accounts. */
export const isClassOffered = (name: AssetClass) => ASSET_CLASS_TYPE_MAPPING[name]?.some(isOffered) ?? false;

/** The wording that fits what the channel offers: shares and funds, shares alone, or funds alone. */
export function getInvestmentText<Text>(both: Text, equities: Text, etf: Text): Text {
  if (isOffered('EQUITIES')) return isOffered('ETF') ? both : equities;
  return isOffered('ETF') ? etf : both;
}

/** The same for bank accounts and investments. */
export function getAssetClassBasedText<Text>(both: Text, deposits: Text, investments: Text): Text {
  if (isClassOffered('DEPOSIT')) return isClassOffered('INVESTMENT') ? both : deposits;
  return isClassOffered('INVESTMENT') ? investments : both;
}
