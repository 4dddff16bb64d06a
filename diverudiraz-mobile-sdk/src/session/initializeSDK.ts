import { errorEvent } from '../events/events';
import { chooseEnvironment } from '../settings/config';
import { setConfig } from '../store/app';
import { dispatch } from '../store/state';
import { readDevice } from './device';
import { loadCMSData } from './loadContent';
import { deleteTokens } from './tokens';

/**
 * Prepares the passbook before anyone opens it: chooses its back-end, reads the phone's details, and loads its texts.
 */
export async function initializeSDK(environment?: string) {
  // The phone may have ended the app during a visit. That session mustn't be used before the customer's MPIN.
  deleteTokens();
  chooseEnvironment(environment);
  readDevice().then(
    device => dispatch(setConfig(device)),
    error => errorEvent('SDK Initialization Failed', { error }),
  );
  await loadCMSData();
}
