import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { show } from '#/testing/phone';
import { store } from '../../store/store';
import { PortfolioCard } from './PortfolioCard';

test.each([
  [{ isinName: 'A'.repeat(25) }, 'A'.repeat(25)],
  [{ isinName: 'A'.repeat(26) }, `${'A'.repeat(25)}...`],
  [{}, 'ISIN Name'],
  [{ currentValue: 0 }, '₹ 0.00'],
  [{ marketPrice: 1234567.8 }, '₹ 12,34,567.80'],
  [{ growth: { amount: 0, percentage: 0 } }, 'Gain +0%'],
  [{ growth: { amount: -12.5, percentage: -3.1 } }, 'Loss -3.1%'],
  [{ cardType: 'TRANSACTION', type: 'sell', units: 3 }, 'SELL'],
] as const)('%j reads %s', async (properties, text) => {
  await show(
    <Provider store={store}>
      <PortfolioCard {...properties} />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
