import { emptyEntry, enterText } from '../entry';
import { changeMode, fillAll, switchProblem, toggleAll } from './rules';

const holding = { sellableQuantity: 10.5678, currentPricePerUnit: 200 };
const target = {
  instrumentId: 8,
  mutualFundsMinInvestmentAmount: 1000,
  mutualFundsMinAdditionalInvestmentAmount: 500,
  mutualFundsMaxInvestmentAmount: 10_000,
  mutualFundsPurchaseAmountMultiplier: 100,
  mutualFundsMinRedemptionQuantity: 1,
  mutualFundsRedemptionQuantityMultiplier: 0.5,
};
const held = { ...target, accountHasHoldingsForScheme: true };

const typed = (mode: 0 | 1, text: string) => enterText(emptyEntry(mode), text);
const all = (mode: 0 | 1) => toggleAll(emptyEntry(mode), holding);

const notTaken = (min: number, amount_multiper: number) => ({
  key: 'diy.minimumMultiplesPerInstalment',
  values: { min, amount_multiper },
});
const tooLittle = { key: 'common.minimum_initial_or_additional_amount' };

test.each([
  ['nothing yet', emptyEntry(), target, undefined],
  ['₹900 into a new scheme', typed(0, '900'), target, notTaken(1000, 100)],
  ['₹900 into a scheme that is held', typed(0, '900'), held, undefined],
  ['more than there is', typed(0, '2113.57'), target, { key: 'common.error_max_unit_and_amount' }],
  ['a cleared field', typed(0, ''), target, notTaken(1000, 100)],
  ['units in the wrong steps', typed(1, '5.25'), target, notTaken(1, 0.5)],
  ['units worth too little', typed(1, '4.5'), target, tooLittle],
  ['units worth enough', typed(1, '5'), target, undefined],
  ['units worth enough for a scheme that is held', typed(1, '2.5'), held, undefined],
  ['units, if the bank has no minimum', typed(1, '5'), { instrumentId: 8 }, tooLittle],
  ['too many units', typed(1, '11'), target, { key: 'common.error_max_units' }],
  // When everything is switched, the step doesn't matter, but the other limits do.
  ['the full amount', all(0), target, undefined],
  ['the full units', all(1), target, undefined],
  [
    'the full amount, too little',
    all(0),
    { ...target, mutualFundsMinInvestmentAmount: 5000 },
    notTaken(5000, 100),
  ],
])('%s', (_, entry, fund, problem) => {
  expect(switchProblem(entry, fund, holding)).toEqual(problem);
});

test('a switch of everything stays one after changing from the amount to units', () => {
  const byUnits = changeMode(all(0), 1, holding);
  expect(byUnits).toMatchObject({ mode: 1, isAll: true, amount: '2113.56', unit: '10.567' });
  // Some units may be sold elsewhere meanwhile. The order contains the amount.
  expect(fillAll(byUnits, { ...holding, sellableQuantity: 5 })).toMatchObject({ amount: '1000', unit: '5' });
  expect(toggleAll(byUnits, holding)).toEqual(emptyEntry(1));
  expect(changeMode(typed(0, '900'), 1, holding)).toEqual(emptyEntry(1));
});
