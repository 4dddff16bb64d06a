import type { AppUser } from '#/core/types';
import {
  destinationAfterAuthentication,
  destinationAfterKyc,
  destinationOnBack,
  formOutcome,
  pageKind,
} from './rules';
import type { CallBackStatus, WebViewRouteParams } from './types';

test.each([
  [{ kyc: true }, 'kyc'],
  [{ isUserOnboarded: true }, 'kyc'],
  [{ ztrRedirect: true }, 'broking'],
  [{ phoneNumberPrivacyPolicy: true }, 'plain'],
  [{ successUrl: 'https://a.example/yes' }, 'authentication'],
])('%j opens the %s page', (params, kind) => expect(pageKind(params)).toBe(kind));

test.each([
  ['https://a.example/success?error=0', 'success'],
  ['https://a.example/error', 'error'],
  ['https://a.example/step-2', undefined],
])('%s: %s', (address, end) => expect(formOutcome(address)).toBe(end));

const options = {
  APPUSERSTATUS: { userRegistered: { value: 13 } },
  KYCSTATUS: { done: { value: 3 }, expired: { value: 8 } },
};
const customer = (kycStatus: number): AppUser => ({
  id: 1,
  appUserStatus: 13,
  investorDetails: { kycStatus },
});
const update = { kyc: true, isUpdateKYC: true, fetchGlobalOption: options };
const order = { isUserOnboarded: true, isKycFromTransaction: true, navParams: { goalId: 7 } };
const kycUpdated = { goalId: 7, isKycUpdateSuccess: true };

test.each<[string, WebViewRouteParams, boolean, AppUser, unknown]>([
  [
    'a first form, completed',
    { kyc: true },
    true,
    customer(3),
    ['auth', { screen: 'etb_redirection', params: { isRedirectedFromKYCForm: true } }],
  ],
  [
    'a customer’s form, completed',
    { kyc: true, isUserOnboarded: true },
    true,
    customer(3),
    ['landing', { screen: 'dashboard' }],
  ],
  ['a first form, failed', { kyc: true }, false, customer(3), ['auth', { screen: 'etb_redirection' }]],
  ['an update, whatever the form says', update, false, customer(3), ['auth', { screen: 'SuccessfulScreen' }]],
  [
    'an update that the bank doesn’t confirm',
    update,
    true,
    customer(8),
    ['auth', { screen: 'etb_redirection' }],
  ],
  [
    'an order’s form',
    { ...order, navPath: 'holding_details' },
    true,
    customer(3),
    ['holding_details', kycUpdated],
  ],
  [
    'the form of an order inside a journey, failed',
    { ...order, navPath: 'diy_journey', navScreen: 'investment_cart_list' },
    false,
    customer(3),
    ['diy_journey', { screen: 'investment_cart_list', params: { ...kycUpdated, isKycUpdateSuccess: false } }],
  ],
])('after KYC: %s', (_, params, isSuccess, user, destination) => {
  expect(destinationAfterKyc(params, isSuccess, user)).toMatchObject(destination as object);
});

const hasMpin = { id: 1, mpinSetup: true };

test.each<[string, CallBackStatus, AppUser, boolean, unknown]>([
  ['no MPIN yet', { handleCallbackStatus: true }, { id: 1 }, false, ['auth', { screen: 'setPin' }]],
  ['a new phone', { handleCallbackStatus: true, isOnboarding: false }, hasMpin, false, ['signInMpin', {}]],
  [
    'a forgotten MPIN',
    { handleCallbackStatus: true, isOnboarding: false },
    hasMpin,
    true,
    ['auth', { screen: 'setPin' }],
  ],
  [
    'a PAN that isn’t linked',
    { handleCallbackStatus: false, panAadharLinkStatus: 4 },
    hasMpin,
    false,
    ['auth', { screen: 'pan', params: { errorCodeFromKERVO: 1396 } }],
  ],
  [
    'a refusal',
    { handleCallbackStatus: false, panAadharLinkStatus: 3, message: 'No.' },
    hasMpin,
    false,
    ['auth', { screen: 'pan', params: { deviceId: 9, retryDeviceBinding: true, message: 'No.' } }],
  ],
])('after the authentication: %s', (_, outcome, user, forgotMpin, destination) => {
  expect(
    destinationAfterAuthentication(outcome, { user, hasEnteredMpin: false, forgotMpin, deviceId: 9 }),
  ).toMatchObject(destination as object);
});

test.each([
  [true, ['auth', { screen: 'ChooseAccount' }]],
  [false, ['signInMpin', {}]],
])('only a customer who has entered the MPIN chooses an account: %s', (hasEnteredMpin, destination) => {
  const outcome = { handleCallbackStatus: true, isOnboarding: true };
  expect(
    destinationAfterAuthentication(outcome, { user: hasMpin, hasEnteredMpin, forgotMpin: false }),
  ).toEqual(destination);
});

test.each([
  [{ kyc: true }, ['auth', { screen: 'etb_redirection', params: { stepperCount: 2 } }]],
  [{ isNtb: true }, ['landing', { screen: 'home' }]],
])('Back from %j', (params, destination) => expect(destinationOnBack(params)).toMatchObject(destination));
