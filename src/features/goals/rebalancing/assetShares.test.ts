import { assetSharesOf } from './assetShares';

const plan = (now: Record<string, number>, model: Record<string, number>, names = ['Equity', 'Debt']) => ({
  rebalancingProcessSuccess: true,
  rebalancingTransactions: [],
  sipRebalancingInfo: {
    assetClasses: ['eq', 'db'],
    assetClassNames: names,
    portfolioAssetDistribution: now,
    modelAssetDistribution: model,
  },
});

test.each([
  ['more', plan({ eq: 0.6, db: 0.4 }, { eq: 0.5, db: 0.5 })],
  ['equal', plan({ eq: 0.499998 }, { eq: 0.5, db: 0.5 })],
  ['lower', plan({ db: 1 }, { eq: 0.5, db: 0.5 })],
  ['equal', plan({ eq: 0.6 }, { eq: 0.5 }, ['Shares', 'Debt'])],
  ['lower', plan({}, {}, [])],
])('%s equity than recommended', (equity, rebalancing) => {
  expect(assetSharesOf(rebalancing).equity).toBe(equity);
});
