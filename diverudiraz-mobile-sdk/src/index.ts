// The package's door. Its own modules take each other from their own files.

// Before anything else: the store hands itself to what is built on it.
import './store/store';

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
export * from './SdkComponentIndex';
export type { SdkRouteParams } from './SdkStack';
export { SdkStack } from './SdkStack';
export { initializeSDK } from './session/initializeSDK';
export { leaveCustomer } from './session/openPassbook';
export { getTestIdProps } from './settings/testIds';
