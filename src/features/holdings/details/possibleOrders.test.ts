import { possibleOrders } from './possibleOrders';

const holding = {
  serviceProviderAccountNumber: '12/3',
  serviceProviderStatus: 1,
  instrumentStatus: 1,
  sellableQuantity: 5,
};
const fund = {
  instrumentId: 1,
  mutualFundsIsRedemptionAllowed: true,
  mutualFundsIsSwitchOutAllowed: true,
  mutualFundsIsSTPAllowed: true,
  mutualFundsIsSWPAllowed: true,
};

test.each([
  ['one folio', {}, {}, 'buy sell switch stp swp'],
  ['all folios together', { serviceProviderAccountNumber: undefined }, {}, ''],
  ['a folio with nothing left to sell', { sellableQuantity: 0 }, {}, 'buy sell'],
  ['a fund that can’t be sold', {}, { mutualFundsIsRedemptionAllowed: false }, 'buy stp swp'],
  ['a fund that takes no orders for what is held', {}, { mutualFundsPlanType: 2 }, ''],
  ['a fund house that is closed', { serviceProviderStatus: 2 }, {}, ''],
  [
    'a closed scheme that is held elsewhere',
    { serviceProviderAccountIsHeldAway: true, instrumentStatus: 2 },
    {},
    'sell',
  ],
])('%s', (_, held, allowed, orders) => {
  const { takesOrders, ...possible } = possibleOrders({ ...holding, ...held }, { ...fund, ...allowed });
  const offered = Object.entries(possible).filter(([, isPossible]) => isPossible);
  expect(offered.map(([order]) => order).join(' ')).toBe(orders);
});
