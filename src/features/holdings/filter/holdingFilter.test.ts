import { quickFilters, searchFilterOf } from './holdingFilter';

const choices = [
  [
    { serviceProviderId: 7, serviceProviderName: 'Alpha' },
    { serviceProviderId: 3, serviceProviderName: 'Beta' },
  ],
  [{ instrumentCategoryId: 1, instrumentCategoryName: 'Large Cap' }],
  [
    { assetId: 1, assetName: 'Equity', analyticsAssetId: 11, analyticsAssetName: 'Equity' },
    { assetId: 2, assetName: 'Bonds', analyticsAssetId: 12, analyticsAssetName: 'Debt & Cash' },
  ],
];

test.each([
  [[[], [], []], {}],
  [[[3, 7], [], [2]], { serviceProviderId: [7, 3], analyticsAssetId: [12] }],
  [[[], [1], [1]], { instrumentCategoryId: [1], analyticsAssetId: [11] }],
])('%j is sent as %j', (ticked, filter) => expect(searchFilterOf(choices, ticked)).toEqual(filter));

test('there are quick filters only for assets that the customer holds', () => {
  expect(quickFilters(choices[2]).map(({ assetId }) => assetId)).toEqual([undefined, 1, 2]);
  expect(quickFilters()).toHaveLength(1);
});
