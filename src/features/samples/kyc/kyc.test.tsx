/*
 * Walks through the KYC journey by its buttons, then tests the date picker on its own with a mock
 * as its parent. The walk finds the buttons by their English labels, so a changed translation can
 * break it.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { currentRoute, open, press, show, waitForScreen } from '#/testing/phone';
import { CustomDatePicker } from './CustomDatePicker';

test('the buttons lead from the first screen to the last, even if nothing is filled in', async () => {
  await open('kyc');
  // Pairs of a button and the screen it must open. Labels such as Proceed recur, so the loop waits
  // for the new screen before it presses again.
  for (const [button, next] of [
    ['Proceed', 'photo_documents'],
    ['Save & Continue', 'upload_signature'],
    ['Draw your signature', 'sign_documents'],
    ['Save & Continue', 'digilocker'],
    ['Proceed', 'aadhar_esign'],
    ['Proceed', 'date_of_birth'],
    ['Continue', 'basic_details'],
    ['Continue', 'more_details'],
    ['Save and Continue', 'address_details'],
  ]) {
    await press(button);
    await waitForScreen(next);
  }
  // The last button opens a sheet instead of a screen, so the route must stay the same.
  await press('Continue');
  expect(await screen.findByText('Your location')).toBeOnTheScreen();
  expect(currentRoute().name).toBe('address_details');
});

describe('a date in three fields', () => {
  const updateData = jest.fn();
  // The mock is shared by the tests, so earlier calls have to be cleared before they are counted.
  beforeEach(() => {
    updateData.mockClear();
    return show(<CustomDatePicker updateData={updateData} />);
  });
  // `userEvent.type` also focuses the field and blurs it at the end, so typing a year is enough to
  // trigger a report.
  const type = (label: string, text: string) => userEvent.type(screen.getByLabelText(label), text);

  test('is passed on as typed, each time the year loses the focus', async () => {
    await type('Year', '1990');
    expect(updateData.mock.lastCall).toEqual(['--1990', 'dateOfBirth']);
    await type('Day', '5');
    await type('Month', '7');
    // Still one call: leaving the day or the month reports nothing.
    expect(updateData).toHaveBeenCalledTimes(1);
    fireEvent(screen.getByLabelText('Year'), 'blur');
    expect(updateData.mock.lastCall).toEqual(['5-7-1990', 'dateOfBirth']);
  });

  test('can be chosen from the calendar', async () => {
    const today = new Date();
    await press('Select date');
    await press('Save');
    expect(await screen.findByDisplayValue(String(today.getFullYear()))).toBeOnTheScreen();
    // The calendar may take a moment to disappear, hence the wait.
    await waitFor(() => expect(screen.queryByText('Set To Date')).toBeNull());
  });
});
