import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Network scans need to know where the phone is. */
export const askForLocation = async () =>
  (await PermissionsAndroid.request(PERMISSIONS.ACCESS_FINE_LOCATION)) === RESULTS.GRANTED;
