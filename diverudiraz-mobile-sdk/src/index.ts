// The package's public exports. Its own modules import each other's files instead.

// First, so that the store has registered itself before anything needs it.
import './store/store';

export { isAndroid, isIOS } from '#/platform/build';
export {
  apiEvent,
  clickEvent,
  Events,
  EventType,
  errorEvent,
  logEvent,
  screenEvent,
  sdkEvent,
} from './events/events';
export { KelvaneProvider } from './KelvaneProvider';
export * from './SdkComponentIndex';
export type { SdkRouteParams } from './SdkStack';
export { SdkStack } from './SdkStack';
export { decodeBase64 } from './session/decodeBase64';
export {
  getAppName,
  getAppPackageName,
  getAppVersion,
  getAppVersionCode,
  getUniqueId,
  showInternetSettings,
} from './session/device';
export { initializeSDK } from './session/initializeSDK';
export { isPermissionGranted } from './session/isPermissionGranted';
export { loadCMSData, loadCMSDataLocal, loadCMSDataRemote, updateCMSData } from './session/loadContent';
export { endCustomerSession } from './session/openPassbook';
export { gotoErrorScreen, initializeKelvane, initiateSSO } from './session/signOn';
export { getTestIdProps } from './settings/testIds';
