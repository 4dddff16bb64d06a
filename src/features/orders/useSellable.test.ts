import { renderHook, waitFor } from '@testing-library/react-native';
import { QueryProvider } from '#/core/query/QueryProvider';
import { fault, signIn } from '#/testing/phone';
import { useSellable } from './useSellable';

test.each([
  ['', { serviceProviderAccountId: 7 }],
  [
    ', even if only the order itself names its folio',
    { serviceProviderAccount: { accountNumber: '' }, folioNumber: '91/2' },
  ],
])('a sale in the cart can’t take the units of another goal%s', async (_, folio) => {
  await signIn('FULL');
  const holding = { instrumentId: 1001, serviceProviderAccountId: 7, serviceProviderAccountNumber: '91/2' };
  const data = [10, 20].map((sellableQuantity, goalId) => ({ ...holding, goalId, sellableQuantity }));
  fault('fetchHoldings', 200, { body: { data } });
  const sale = { instrumentId: 1001, ...folio, id: 1, goalId: 1, quantity: 5 };
  const { result } = await renderHook(() => useSellable(sale), { wrapper: QueryProvider });
  await waitFor(() => expect(result.current.sellable).toBe(20));
});
