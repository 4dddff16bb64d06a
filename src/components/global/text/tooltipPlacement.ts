import { investmentOverviewCardDataListType } from '#/core/constants';
import { isAndroid } from '#/platform/build';
import { getScreenHeight, getScreenWidth } from '../theme/scale';

/** Where the tooltip with an exact amount stands, under the balance or under an item of the holdings card. */
export function getBankBalanceTooltipAlignment(isHoldings: boolean, cardType?: string) {
  const arrowMarginLeft = getScreenWidth(100) * (isHoldings ? 0.065 : 0.15);
  const drop = getScreenHeight(100) * 0.065;
  if (isHoldings && cardType === investmentOverviewCardDataListType.GAIN) {
    return isAndroid
      ? { arrowMarginLeft, tooltipMargin: 105, verticalOffset: drop - 105 }
      : { arrowMarginLeft, tooltipMargin: 95, verticalOffset: -85 };
  }
  return isAndroid
    ? { arrowMarginLeft, tooltipMargin: 0, verticalOffset: drop }
    : { arrowMarginLeft, tooltipMargin: 12, verticalOffset: -2 };
}
