import { NativeModules } from 'react-native';

interface BankServices {
  log: (line: string) => void;
  recordError: (message: string, calls: { name: string; place: string }[]) => void;
  setUserId: (userId: string) => void;
  setAttribute: (name: string, value: string) => void;
  /** Only on iPhones: exchanges Apple's push token for Firebase's. */
  getPushToken: (appleToken: string) => Promise<string>;
  /** Only on iPhones. */
  subscribeTopic: (topic: string, appleToken: string) => Promise<void>;
}

/**
 * The bank's crash and push services at Firebase. Implemented in native/bankServices/. Undefined in a browser, and in
 * builds without the bank's GOOGLE_SERVICES_FILE.
 */
export const bankServices: BankServices | undefined = NativeModules.BankServices;
