import { appI18n } from '#/core/i18n/i18n';
import { factsOfHolding } from './holdingFacts';

test('each figure of a holding has its own label', () => {
  const holding = {
    totalCurrentValue: 90_000,
    quantity: 12.3456,
    sellableQuantity: 10,
    unrealizedShortTermCapitalGain: 40,
    unrealizedLongTermCapitalGain: 300,
    goalName: 'Home',
    goalEndDate: '2040-03-14',
  };
  const facts = factsOfHolding(holding, undefined, appI18n.t, { withGains: true });
  expect(facts.map(({ label, value }) => `${label}: ${value}`)).toEqual([
    'Market Value: ₹90,000',
    'Units: 12.345',
    'Sellable Units: 10',
    'STCG: ₹40.00',
    'LTCG: ₹300.00',
    'Name: Home',
    'Nestora Target Date: 14 Mar 2040',
  ]);
});
