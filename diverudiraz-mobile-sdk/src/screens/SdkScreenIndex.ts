import { lazyComponent } from '#/components/global/lazyComponent';

// Lazy loading: a screen's code loads when the screen first renders.

export const Accounts = lazyComponent(async () => (await import('./Accounts')).Accounts, null);
export const Assets = lazyComponent(async () => (await import('./Assets')).Assets, null);
export const ConsentStatus = lazyComponent(async () => (await import('./ConsentStatus')).ConsentStatus, null);
export const EnrollmentStepsScreen = lazyComponent(
  async () => (await import('./EnrollmentStepsScreen')).EnrollmentStepsScreen,
  null,
);
export const HoldingNTransactionsTab = lazyComponent(
  async () => (await import('./HoldingNTransactionsTab')).HoldingNTransactionsTab,
  null,
);
export const Home = lazyComponent(async () => (await import('./Home')).Home, null);
export const Menu = lazyComponent(async () => (await import('./Menu')).Menu, null);
export const MobileNumber = lazyComponent(async () => (await import('./MobileNumber')).MobileNumber, null);
export const NotificationInbox = lazyComponent(
  async () => (await import('./NotificationInbox')).NotificationInbox,
  null,
);
export const Onboarding = lazyComponent(async () => (await import('./Onboarding')).Onboarding, null);
export const Portfolio = lazyComponent(async () => (await import('./Portfolio')).Portfolio, null);
export const PortfolioAnalyzer = lazyComponent(
  async () => (await import('./PortfolioAnalyzer')).PortfolioAnalyzer,
  null,
);
export const PortfolioTabs = lazyComponent(async () => (await import('./PortfolioTabs')).PortfolioTabs, null);
export const PortfolioTransactions = lazyComponent(
  async () => (await import('./PortfolioTransactions')).PortfolioTransactions,
  null,
);
export const SpendAnalyser = lazyComponent(
  async () => (await import('./SpendAnalyserSplit')).SpendAnalyserSplit,
  null,
);
export const SpendAnalyserTabs = lazyComponent(
  async () => (await import('./SpendAnalyserTabs')).SpendAnalyserTabs,
  null,
);
export const Splash = lazyComponent(async () => (await import('./Splash')).Splash, null);
export const Transactions = lazyComponent(async () => (await import('./Transactions')).Transactions, null);
export const VerifyOtp = lazyComponent(async () => (await import('./VerifyOtp')).VerifyOtp, null);
const ErrorPage = lazyComponent(async () => (await import('./ErrorPage')).ErrorPage, null);

export { ErrorPage as Error };
