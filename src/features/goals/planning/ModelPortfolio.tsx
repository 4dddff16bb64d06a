import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';

/** Ready-made baskets of funds, for no goal in particular. */
export const ModelPortfolio = createJourneyNavigator<'model_portfolio'>({
  investment: lazyComponent(async () => (await import('./ModelInvestment')).ModelInvestment),
});
