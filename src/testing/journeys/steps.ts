import { screen, userEvent } from '@testing-library/react-native';
import { describeScreen, press, waitForScreen } from '../phone';

// In a clean checkout, a journey waits for the code of all its screens to be compiled.
jest.setTimeout(300_000);

/** Presses a button that may be disabled until something has loaded. */
export async function proceed(name: string | RegExp) {
  await screen.findByRole('button', { name, disabled: false }, { onTimeout: describeScreen });
  await press(name);
}

export const tap = async (text: string) =>
  userEvent.press(await screen.findByText(text, {}, { onTimeout: describeScreen }));

/** Replaces what a field contains. */
export async function fill(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await userEvent.clear(field);
  await userEvent.type(field, text);
}

/** Adds a fund to the cart, or saves it as a guest's choice, from the page that opens when it is tapped in a list. */
export async function addFromItsPage(fund: string, amount: string) {
  const fullName = `${fund} Fund - Regular Plan - Growth`;
  await tap(fullName);
  await waitForScreen('fund_details');
  expect(await screen.findByText(fullName)).toBeOnTheScreen();
  await press('Invest');
  await fill('SIP Amount', amount);
  await proceed(/^Add to/);
}

/** Places the order whose cart or basket is open. */
export async function placeOrder() {
  await userEvent.press(await screen.findByRole('checkbox', { name: /Terms and Conditions/ }));
  await press('Accept');
  await proceed('Place Order');
  // The update of the nominees.
  await press('Skip');
  await userEvent.type(await screen.findByLabelText('OTP'), '123456');
  await press('Verify');
  await waitForScreen('otp_confirmation');
}
