import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/**
 * Network scans need to know where the phone is. Android gives the precise place only to who asks for both, and asks nobody as
 * long as app.config.ts doesn't name them: that comes with the scanner.
 */
export async function askForLocation() {
  const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PERMISSIONS;
  const answers = await PermissionsAndroid.requestMultiple([ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION]);
  return answers[ACCESS_FINE_LOCATION] === RESULTS.GRANTED;
}
