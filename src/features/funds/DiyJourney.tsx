import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** Choosing funds and ordering them. */
export const DiyJourney = journey<'diy_journey'>({
  investment_cart_list: fetched(
    async () => (await import('#/features/cart/InvestmentCartList')).InvestmentCartList,
  ),
  investment: fetched(async () => (await import('#/features/cart/InvestmentTabs')).InvestmentTabs),
  filter: fetched(async () => (await import('./explore/FilterScreen')).FilterScreen),
  editPortfolio: fetched(async () => (await import('#/features/orders/EditInvestment')).EditInvestment),
  nfo_tabs: fetched(async () => (await import('./offers/NfoTabs')).NfoTabs),
});
