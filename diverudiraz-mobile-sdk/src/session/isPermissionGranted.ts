import { type Permission, PermissionsAndroid } from 'react-native';
import { errorEvent } from '../events/events';

/** Asks the customer for one of Android's permissions, unless they have already granted it. */
export async function isPermissionGranted(permission: Permission): Promise<boolean> {
  try {
    return (await PermissionsAndroid.request(permission)) === 'granted';
  } catch (error) {
    errorEvent('isPermissionGranted', { error });
    return false;
  }
}
