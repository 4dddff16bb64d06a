import { getInvestmentText } from '../../accounts/offer';
import type { StringKey } from '../../settings/strings';

/** The key of the caption above the total of a kind of account. */
export const assetCaption = (type?: string): StringKey =>
  type === 'EQUITIES'
    ? getInvestmentText<StringKey>('aggCurrentValue', 'aggCurrentValueEquities', 'aggCurrentValueEtf')
    : 'totalCurrentValue';
