import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type PellarSdkParams, PellarSdkStack } from 'pellar-veltra-sdk';
import { advanceClock } from '#/core/clock';
import { openSession, seededCustomer } from '../../sandbox/bank';
import { show } from './phone';

export { closeSockets, holdSocket, socketFault } from '../../sandbox/aggregator/connection';

/** The parameters with which the passbook opens the account-aggregator consent, for a customer of the sandbox bank. */
function consentParams(key: string, context: PellarSdkParams['context'] = {}): PellarSdkParams {
  const customer = seededCustomer(key);
  const { appAccessToken: token } = openSession(customer.id);
  return {
    language: 'en',
    environment: 'TEST',
    cugUser: true,
    context: {
      mobileNumber: customer.phone,
      pan: customer.pan,
      token,
      signedInUser: true,
      parentAppName: 'Plenvia',
      flow: '',
      ...context,
    },
  };
}

/** Opens the account-aggregator consent for a customer: `openConsent('FULL', { flow: 'CASA' })`. */
export const openConsent = (key: string, context?: PellarSdkParams['context']) =>
  show(<PellarSdkStack />, consentParams(key, context));

export const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/** Accepts the aggregator's terms, and requests a code. */
export async function requestCode() {
  const box = await screen.findByRole('checkbox');
  await waitFor(async () => {
    advanceClock(500);
    await fireEvent.press(box);
    expect(screen.getByTestId('sendOtp')).toBeEnabled();
  });
  await press('Get OTP');
}

/** Opens the consent, and signs the customer in at the aggregator. */
export async function signInToConsent(
  key = 'FULL',
  context: PellarSdkParams['context'] = {},
  code = '123456',
) {
  await openConsent(key, context);
  await requestCode();
  await fireEvent.changeText(await screen.findByTestId('verifyOtp'), code);
  await press('Submit');
}

/** Scrolls to the terms. */
export async function readTerms() {
  const list = await screen.findByTestId('accountList');
  await fireEvent(list, 'layout', { nativeEvent: { layout: { height: 700 } } });
  await fireEvent(list, 'contentSizeChange', 400, 1500);
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: 800 } } });
}
