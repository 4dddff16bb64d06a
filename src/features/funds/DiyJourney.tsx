import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** Choosing funds and ordering them. */
export const DiyJourney = createJourneyNavigator<'diy_journey'>({
  investment_cart_list: lazyComponent(
    async () => (await import('#/features/cart/InvestmentCartList')).InvestmentCartList,
  ),
  investment: lazyComponent(async () => (await import('#/features/cart/InvestmentTabs')).InvestmentTabs),
  filter: lazyComponent(async () => (await import('./explore/FilterScreen')).FilterScreen),
  editPortfolio: lazyComponent(async () => (await import('#/features/orders/EditInvestment')).EditInvestment),
  nfo_tabs: lazyComponent(async () => (await import('./offers/NfoTabs')).NfoTabs),
});
