import type { FundDetailData } from '#/bank/funds/fundRecord';
import type { FolioHolding } from '#/bank/portfolio/types';
import { mutualFundsPlanType } from '#/core/constants';

const OPEN = 1;

/**
 * The orders that are possible for a holding. An order needs a single folio, so none is possible for all folios of a
 * scheme together, which have no folio number. What is held elsewhere must be sold there: its "Sell" button says so.
 */
export function possibleOrders(holding: FolioHolding, fund?: FundDetailData) {
  const takesOrders =
    Boolean(holding.serviceProviderAccountNumber) &&
    fund?.mutualFundsPlanType !== mutualFundsPlanType &&
    holding.serviceProviderStatus === OPEN &&
    holding.instrumentStatus === OPEN;
  const canSell = takesOrders && Boolean(fund?.mutualFundsIsRedemptionAllowed);
  const hasUnits = takesOrders && (holding.sellableQuantity ?? 0) > 0;
  return {
    takesOrders,
    buy: takesOrders,
    sell: canSell || Boolean(holding.serviceProviderAccountIsHeldAway),
    switch: hasUnits && canSell && Boolean(fund?.mutualFundsIsSwitchOutAllowed),
    stp: hasUnits && Boolean(fund?.mutualFundsIsSTPAllowed),
    swp: hasUnits && Boolean(fund?.mutualFundsIsSWPAllowed),
  };
}
