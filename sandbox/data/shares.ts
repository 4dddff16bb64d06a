/** A share or exchange-traded fund that the passbook's customers hold. */
export interface Share {
  isin: string;
  issuerName: string;
  fiType: 'EQUITIES' | 'ETF';
  sector: string;
  cap: 'Large Cap' | 'Mid Cap' | 'Small Cap';
  /** Today's price. */
  price: number;
  /** The yearly growth of its price, and how much it varies from day to day. */
  growth: number;
  volatility: number;
}

const share = (
  isin: string,
  issuerName: string,
  sector: string,
  cap: Share['cap'],
  price: number,
  growth: number,
  volatility = 0.014,
): Share => ({ isin, issuerName, fiType: 'EQUITIES', sector, cap, price, growth, volatility });

const fund = (
  isin: string,
  issuerName: string,
  price: number,
  growth: number,
  volatility = 0.008,
): Share => ({
  ...share(isin, issuerName, 'EXCHANGE_TRADED_FUNDS', 'Large Cap', price, growth, volatility),
  fiType: 'ETF',
});

export const shares: Share[] = [
  share('INE401S01018', 'Sagarmatha Bank Ltd', 'FINANCIAL_SERVICES', 'Large Cap', 1642.35, 0.13),
  share('INE402K01026', 'Kaveri Housing Finance Ltd', 'FINANCIAL_SERVICES', 'Mid Cap', 486.9, 0.09, 0.018),
  share('INE403N01024', 'Navratna Motors Ltd', 'AUTOMOBILE', 'Large Cap', 921.1, 0.21, 0.016),
  share('INE404T01032', 'Triveni Software Ltd', 'INFORMATION_TECHNOLOGY', 'Large Cap', 3387.5, 0.06),
  share(
    'INE405P01040',
    'Pragati Data Systems Ltd',
    'INFORMATION_TECHNOLOGY',
    'Mid Cap',
    1218.75,
    -0.07,
    0.02,
  ),
  share('INE406H01058', 'Himadri Consumer Ltd', 'CONSUMER_GOODS', 'Large Cap', 2465.2, 0.04, 0.01),
  share('INE407A01066', 'Arogya Laboratories Ltd', 'HEALTHCARE', 'Mid Cap', 1530.45, 0.17, 0.015),
  share('INE408D01074', 'Dharini Power Grid Ltd', 'POWER', 'Large Cap', 318.6, 0.11, 0.012),
  share('INE409C01082', 'Chinar Engineering Works Ltd', 'CAPITAL_GOODS', 'Small Cap', 742.15, 0.28, 0.022),
  share('INE410V01090', 'Vindhya Pumps and Valves Ltd', 'CAPITAL_GOODS', 'Small Cap', 167.8, -0.12, 0.024),
  fund('INF501N01011', 'Northstar Nifty 50 ETF', 268.42, 0.1),
  fund('INF502H01029', 'Harbour Gold ETF', 82.15, 0.19, 0.006),
  fund('INF503A01037', 'Aravalli Banking ETF', 561.3, 0.08, 0.01),
];
