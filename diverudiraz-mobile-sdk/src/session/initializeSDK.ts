import { errorEvent } from '../events/events';
import { chooseEnvironment } from '../settings/config';
import { setConfig } from '../store/app';
import { dispatch } from '../store/state';
import { readDevice } from './device';
import { loadCMSData } from './loadContent';

/** Gets the passbook ready before anyone opens it: it knows where its back-end is, the phone, and its texts. */
export async function initializeSDK(environment?: string) {
  chooseEnvironment(environment);
  readDevice().then(
    device => dispatch(setConfig(device)),
    error => errorEvent('SDK Initialization Failed', { error }),
  );
  await loadCMSData();
}
