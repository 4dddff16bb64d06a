import { fetched } from '#/components/global/fetched';

export { Portfolio, PortfolioAnalyzer, PortfolioTabs, PortfolioTransactions } from './SdkScreenIndex';
export const AccountDetails = fetched(async () => (await import('./AccountDetails')).AccountDetails, null);
export const AllHoldings = fetched(async () => (await import('./AllHoldings')).AllHoldings, null);
export const AllTransactions = fetched(async () => (await import('./AllTransactions')).AllTransactions, null);
