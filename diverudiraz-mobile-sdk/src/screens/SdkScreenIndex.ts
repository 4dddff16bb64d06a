import { fetched } from '#/components/global/fetched';

// A screen's code comes when it is first drawn.

export const Accounts = fetched(async () => (await import('./Accounts')).Accounts, null);
export const Assets = fetched(async () => (await import('./Assets')).Assets, null);
export const ConsentStatus = fetched(async () => (await import('./ConsentStatus')).ConsentStatus, null);
export const EnrollmentStepsScreen = fetched(
  async () => (await import('./EnrollmentStepsScreen')).EnrollmentStepsScreen,
  null,
);
export const HoldingNTransactionsTab = fetched(
  async () => (await import('./HoldingNTransactionsTab')).HoldingNTransactionsTab,
  null,
);
export const Home = fetched(async () => (await import('./Home')).Home, null);
export const Menu = fetched(async () => (await import('./Menu')).Menu, null);
export const MobileNumber = fetched(async () => (await import('./MobileNumber')).MobileNumber, null);
export const NotificationInbox = fetched(
  async () => (await import('./NotificationInbox')).NotificationInbox,
  null,
);
export const Onboarding = fetched(async () => (await import('./Onboarding')).Onboarding, null);
export const Portfolio = fetched(async () => (await import('./Portfolio')).Portfolio, null);
export const PortfolioAnalyzer = fetched(
  async () => (await import('./PortfolioAnalyzer')).PortfolioAnalyzer,
  null,
);
export const PortfolioTabs = fetched(async () => (await import('./PortfolioTabs')).PortfolioTabs, null);
export const PortfolioTransactions = fetched(
  async () => (await import('./PortfolioTransactions')).PortfolioTransactions,
  null,
);
export const SpendAnalyser = fetched(
  async () => (await import('./SpendAnalyserSplit')).SpendAnalyserSplit,
  null,
);
export const SpendAnalyserTabs = fetched(
  async () => (await import('./SpendAnalyserTabs')).SpendAnalyserTabs,
  null,
);
export const Splash = fetched(async () => (await import('./Splash')).Splash, null);
export const Transactions = fetched(async () => (await import('./Transactions')).Transactions, null);
export const VerifyOtp = fetched(async () => (await import('./VerifyOtp')).VerifyOtp, null);
const ErrorPage = fetched(async () => (await import('./ErrorPage')).ErrorPage, null);

export { ErrorPage as Error };
