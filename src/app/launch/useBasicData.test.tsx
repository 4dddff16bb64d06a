import { act, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { advanceClock } from '#/core/clock';
import { useStore } from '#/core/store';
import { updateUserData } from '#/core/user/userData';
import { callsTo, show, signIn } from '#/testing/phone';

test.each([
  ['', null],
  [', not that of the guest before', { id: 1, name: 'Conservative' }],
])(
  'a customer who signs in before the list of risk profiles has loaded gets theirs once it is there%s',
  async (_, savedRiskProfile) => {
    useStore.setState({ savedRiskProfile });
    await signIn('FULL');
    await updateUserData();
    expect(useStore.getState().savedRiskProfile).toBeNull();
    await show(<View />);
    await waitFor(() => expect(useStore.getState().savedRiskProfile?.name).toBe('Balanced'));
  },
);

test('a guest who opens an account gets its risk profile, even if no screen reads their record again', async () => {
  await show(<View />);
  await waitFor(() => expect(useStore.getState().profiles).not.toHaveLength(0));
  await act(() => signIn('FULL'));
  expect(useStore.getState().savedRiskProfile?.name).toBe('Balanced');
});

test('reads the business calendar again on the next day, since it may end while the app runs', async () => {
  await show(<View />);
  await waitFor(() => expect(useStore.getState().businessCalendarDate).not.toBeNull());
  await act(async () => advanceClock(24 * 3_600_000));
  expect(callsTo('fetchBusinessCalendar')).toHaveLength(2);
  expect(callsTo('fetchServiceProviders')).toHaveLength(1);
});
