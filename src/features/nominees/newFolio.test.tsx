/*
 * Drives the update_nominee screen as a customer would: sign in, open the form, enter the missing
 * details, confirm with an OTP, then watch the updateAllnominees call. Where a test has to act
 * while the details are being saved, `hold` keeps the bank's answer back until the function it
 * returned is called. The last test needs no screen and checks only the conversion of the details.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { getNomineeDetails, nomineesPath } from '#/bank/nominees/api';
import { queryClient } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import {
  answerWhileAway,
  callsTo,
  currentRoute,
  hold,
  insertRouteBelow,
  open,
  press,
  signIn,
  untilHeld,
  waitForScreen,
} from '#/testing/phone';
import { knownDetails, nomineeDetailsToSend } from './newFolio/missingDetails';

async function openForm() {
  await signIn('FULL');
  const nomineeItems = await getNomineeDetails(5001, true);
  // Fills the cache entry that the first test later expects to be gone.
  queryClient.setQueryData([nomineesPath(5001)], nomineeItems);
  await open('update_nominee', { params: { nomineeItems, allMFNomineeList: nomineeItems } });
  // Gives the form a screen to return to, which the tests take as the sign that it has closed.
  await insertRouteBelow('diy_journey');
}

/** Enters what is missing, up to the code that confirms it. */
async function complete() {
  // The fields exist only while the card is expanded.
  await press(/Karthik Raghunathan/);
  await userEvent.type(await screen.findByLabelText('Email ID'), 'karthik@example.com');
  // This is their own PAN on record, so it isn't a duplicate.
  await userEvent.type(screen.getByLabelText('PAN'), 'krtpr2211k');
  // The status changes only when no problem is left, so this also proves that the PAN typed in
  // small letters was accepted.
  expect(await screen.findByText('Required details provided')).toBeOnTheScreen();
  await press('Update');
  await userEvent.type(await screen.findByLabelText('OTP'), '123456');
}

// The refusal may be for a duplicate that the network has sent.
test.each([
  [undefined, {}],
  [412, { isDone: true, body: { error: { message: 'No.' } } }],
])('nothing is sent until every nominee is complete; the bank answers %s', async (status, refusal) => {
  await openForm();
  await press('Update');
  expect(await screen.findAllByText('Please provide missing details')).toHaveLength(2);
  // Checked after the message has appeared, when the press has surely been handled.
  expect(callsTo('generateOTPFor2FA')).toHaveLength(0);

  await complete();
  const answer = hold('updateAllnominees', status, refusal);
  await press('Verify');
  // Matching against an array also checks its length, so exactly one request may have been sent.
  await waitFor(() => expect(callsTo('updateAllnominees')).toMatchObject([{ body: { soaOptIn: false } }]));
  // A customer who closed the form now could reopen it without the new details.
  await press('Close');
  expect(currentRoute().name).toBe('update_nominee');
  answer();
  await waitForScreen('diy_journey');
  await waitFor(() => expect(useStore.getState().user?.isNomineeUpdated).toBe(true));
  // Otherwise the cart would ask for the same details again.
  expect(queryClient.getQueryData([nomineesPath(5001)])).toBeUndefined();
});

test('the form closes if its details were saved while the customer followed a link', async () => {
  await openForm();
  await complete();
  await answerWhileAway('updateAllnominees', () => press('Verify'));
  await waitForScreen('diy_journey');
});

test('nothing can be changed while the details are being saved, since the change would be lost', async () => {
  await openForm();
  await complete();
  const answer = hold('updateAllnominees');
  await press('Verify');
  // Typing before the request is under way wouldn't test the lock.
  await untilHeld('updateAllnominees');
  const email = screen.getByLabelText('Email ID');
  await userEvent.type(email, 'x');
  expect(email).toHaveDisplayValue('karthik@example.com');
  answer();
  await waitForScreen('diy_journey');
});

// The PAN is entered as guardianPan but has to reach the bank as guardianPanCardNumber.
test('the PAN of a minor’s guardian is sent, too', () => {
  const nominee = { nomineeId: 7 };
  const details = { ...knownDetails(nominee), guardianPan: 'GRDPR4321M' };
  expect(nomineeDetailsToSend({ nominee, details }).guardianPanCardNumber).toBe('GRDPR4321M');
});
