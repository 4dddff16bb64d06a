import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';

/** Ready-made baskets of funds, for no goal in particular. */
export const ModelPortfolio = journey<'model_portfolio'>({
  investment: fetched(async () => (await import('./ModelInvestment')).ModelInvestment),
});
