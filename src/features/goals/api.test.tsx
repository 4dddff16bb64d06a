import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Api } from '#/core/http/Api';
import { QueryProvider } from '#/core/QueryProvider';
import { queryClient } from '#/core/queryClient';
import { useCreateGoal } from './api';
import type { CreateGoalRequest } from './types';

afterAll(() => queryClient.clear());

test('a goal is sent when asked for, once; the last outcome counts, a failure too', async () => {
  const refusal = new Error('Too many goals.');
  const post = jest
    .spyOn(Api, 'post')
    .mockRejectedValueOnce(refusal)
    .mockResolvedValueOnce({ status: 200, data: { id: 9 } });
  const goalNamed = (name: string) => ({ name }) as CreateGoalRequest;

  const { result, rerender } = await renderHook(
    ({ name }: { name: string }) => useCreateGoal(5001, goalNamed(name)),
    {
      wrapper: QueryProvider,
      initialProps: { name: 'Car' },
    },
  );
  expect(post).not.toHaveBeenCalled();
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.newGoalData).toEqual({ error: refusal }));

  await rerender({ name: 'Boat' });
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.newGoalData).toEqual({ id: 9 }));
  expect(post.mock.calls.map(([, body]) => body)).toEqual([{ name: 'Car' }, { name: 'Boat' }]);
});
