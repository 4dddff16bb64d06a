import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/**
 * Network scans need the phone's location. Android reveals the precise one only to apps that ask for both permissions.
 * Nobody is asked until app.config.ts declares them, which comes with the scanner.
 */
export async function askForLocation() {
  const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PERMISSIONS;
  const answers = await PermissionsAndroid.requestMultiple([ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION]);
  return answers[ACCESS_FINE_LOCATION] === RESULTS.GRANTED;
}
