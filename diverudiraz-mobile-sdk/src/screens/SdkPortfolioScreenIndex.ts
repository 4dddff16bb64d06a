import { lazyComponent } from '#/components/global/lazyComponent';

export { Portfolio, PortfolioAnalyzer, PortfolioTabs, PortfolioTransactions } from './SdkScreenIndex';
export const AccountDetails = lazyComponent(
  async () => (await import('./AccountDetails')).AccountDetails,
  null,
);
export const AllHoldings = lazyComponent(async () => (await import('./AllHoldings')).AllHoldings, null);
export const AllTransactions = lazyComponent(
  async () => (await import('./AllTransactions')).AllTransactions,
  null,
);
