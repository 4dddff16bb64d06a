import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { advanceClock } from '#/core/clock';
import { changeDate } from '#/core/dates/dates';
import { useStore } from '#/core/store';
import { afterRetries, callsTo, endFaults, fault, hold, show, signIn } from '#/testing/phone';
import { ReferredByComponent } from './ReferredByComponent';
import { useReferral } from './useReferral';

const inDays = (days: number) => changeDate(days, 'day').format('YYYY-MM-DD');

function Review({ lastDay }: { lastDay: string }) {
  const { fieldProps, isIncomplete, rmReferralCode } = useReferral();
  return (
    <>
      <ReferredByComponent {...fieldProps} sipDatesArray={[lastDay]} />
      <Text>{isIncomplete ? 'The order waits' : `Credits "${rmReferralCode}"`}</Text>
    </>
  );
}

const review = async (lastDay = inDays(0)) => {
  await signIn('FULL');
  return show(<Review lastDay={lastDay} />);
};
const tick = async () => userEvent.press(await screen.findByRole('checkbox'));
const field = () => screen.findByLabelText('Employee Code');
/** Types a code, then leaves the field. */
async function name(code: string) {
  await userEvent.type(await field(), code, { submitEditing: true });
  await act(() => advanceClock(200));
}

test('an employee is credited once the bank has confirmed the code, and only until it changes', async () => {
  useStore.setState({ euinValidatedObj: { rmReferralCode: 'OLD', isEUINValid: true } });
  await review();
  expect(screen.getByText('Credits ""')).toBeOnTheScreen();
  await tick();
  expect(await screen.findByText('The order waits')).toBeOnTheScreen();
  await name('A123');
  expect(await screen.findByText('Credits "A123"')).toBeOnTheScreen();
  expect(screen.getByText('Validated')).toBeOnTheScreen();
  await tick();
  expect(await screen.findByText('Credits ""')).toBeOnTheScreen();
  await tick();
  expect(await screen.findByText('Credits "A123"')).toBeOnTheScreen();
  await userEvent.type(await field(), '4', { skipBlur: true });
  expect(await screen.findByText('The order waits')).toBeOnTheScreen();
  await tick();
  expect(await screen.findByText('Credits ""')).toBeOnTheScreen();
});

test.each([
  ['ab', 0, 'Employee Code should have minimum 3 characters'],
  ['300', 0, /does not have a valid EUIN/],
  ['A110', 11, /does not have a valid EUIN/],
  ['A110', 10, 'Validated'],
])('the code %s for an order %d days ahead', async (code, days, shown) => {
  await review(inDays(days));
  await tick();
  await name(code);
  expect(await screen.findByText(shown)).toBeOnTheScreen();
});

test('a late answer for an earlier code credits nobody', async () => {
  const answer = hold('euinValidity');
  await review();
  await tick();
  await name('A123');
  await userEvent.clear(await field());
  await name('300');
  expect(await screen.findByText(/does not have a valid EUIN/)).toBeOnTheScreen();
  answer();
  await waitFor(() => expect(callsTo('euinValidity')).toMatchObject([{ status: 200 }, { status: 200 }]));
  expect(screen.getByText('The order waits')).toBeOnTheScreen();
});

test('an order waits, with a reason, while the bank can’t check the employee', async () => {
  fault('euinValidity', 500, { times: Number.POSITIVE_INFINITY });
  await review();
  await tick();
  await name('A123');
  expect(await screen.findByText(/couldn’t retrieve the EUIN/)).toBeOnTheScreen();
  expect(callsTo('euinValidity')).toHaveLength(1);
  endFaults();
  await afterRetries(() => expect(screen.getByText('Credits "A123"')).toBeOnTheScreen());
  expect(screen.queryByText(/couldn’t retrieve the EUIN/)).toBeNull();
});
