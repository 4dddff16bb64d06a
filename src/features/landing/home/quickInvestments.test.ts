import { screen } from '@testing-library/react-native';
import { open, signIn } from '#/testing/phone';
import { journeyOf, QUICK_INVESTMENTS } from './quickInvestments';

const [deposits, models, taxSaver, topRated, with100] = QUICK_INVESTMENTS;

test.each([
  ['deposits, for a customer', deposits, true, ['fd_journey'], 'Discover'],
  ['deposits, for a guest', deposits, false, ['auth', { screen: 'signUp' }], undefined],
  ['model portfolios', models, false, ['model_portfolio'], 'Model Portfolio'],
])('%s', (_, tile, isSignedIn, destination, channel) => {
  expect(journeyOf(tile, isSignedIn)).toMatchObject({ destination, ...(channel && { channel }) });
});

test.each([
  [taxSaver, { instrumentCategoryId: [23] }],
  [topRated, { instrumentRecommendationType: [1] }],
  [with100, { mutualFundsMinSIPAmount: 100 }],
])('a tile for funds opens the list with only its own filter', (tile, filter) => {
  const [route, params] = journeyOf(tile, true).destination;
  expect(route).toBe('diy_journey');
  expect(params).toEqual({
    screen: 'filter',
    params: { bannerType: tile.title, bannerLabel: tile.label, ...filter },
  });
});

test.each(['Debt', 'Equity', 'Hybrid'])('the tile for %s funds lists such funds', async asset => {
  await signIn('FULL');
  const tile = QUICK_INVESTMENTS.find(({ title }) => title === `${asset} Funds`)!;
  await open(...journeyOf(tile, true).destination);
  expect(await screen.findByTestId(`${asset}0`)).toBeOnTheScreen();
});
