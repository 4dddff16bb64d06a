import { type PellarSdkParams, PellarSdkStack } from 'pellar-veltra-sdk';
import { bank, openSession } from '../../sandbox/bank';
import { show } from './phone';

export { closeSockets, socketFault } from './socket';

/** What the passbook opens the account-aggregator consent with, for a customer of the sandbox bank. */
export function consentParams(key: string, context: PellarSdkParams['context'] = {}): PellarSdkParams {
  const customer = bank.customers.find(one => one.key === key);
  if (!customer) throw new Error(`The sandbox bank has no customer ${key}.`);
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
