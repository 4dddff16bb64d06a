import { act, renderHook } from '@testing-library/react-native';
import { QueryProvider } from '#/core/query/QueryProvider';
import { callsTo, fault } from '#/testing/phone';
import { useSavePreLogin } from './useSavePreLogin';

test('a guest’s choice is saved only on request, and isn’t retried automatically', async () => {
  const guest = { deviceId: 7, uniqueId: 'phone', userData: { riskProfile: { id: 2 } } };
  const { result } = await renderHook(() => useSavePreLogin(guest), { wrapper: QueryProvider });
  expect(callsTo('savePreLoginData')).toEqual([]);
  fault('savePreLoginData', 500);
  await act(() => result.current.refetch());
  expect(callsTo('savePreLoginData')).toHaveLength(1);
  await act(() => result.current.refetch());
  expect(result.current.savePreLoginData).toMatchObject({ id: expect.any(Number) });
});
