import { chooseEnvironment } from '../settings/config';

/** Gets the passbook ready before anyone opens it. */
export async function initializeSDK(environment?: string) {
  chooseEnvironment(environment);
}
