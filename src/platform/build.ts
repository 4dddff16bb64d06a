import { Platform } from 'react-native';
import { storageCacheService } from './storageCacheService';

/** A page imitates an Android phone, or with `localStorage.platform = 'ios'` an iPhone. */
function pageOS() {
  return globalThis.localStorage?.getItem('platform') === 'ios' ? 'ios' : 'android';
}

const isWeb = Platform.OS === 'web';

/** The phone's system, or the one that a page imitates. What only concerns real phones checks `Platform.OS` instead. */
export const DEVICE_PLATFORM = (isWeb ? pageOS() : Platform.OS) as 'android' | 'ios';
export const isIOS = DEVICE_PLATFORM === 'ios';
export const isAndroid = DEVICE_PLATFORM === 'android';

/** On Android this is the API level. */
export const DEVICE_PLATFORM_VERSION = isWeb ? (isIOS ? '18.0' : '35') : String(Platform.Version);

export const isProdEnv = process.env.EXPO_PUBLIC_ENV === 'production';

/** The passbook's names for its environments. */
export const kelvaneEnv = { PROD: 'PROD', TEST: 'TEST' } as const;

/** The back-end's URL can be set for each build. Without one, a page talks to the server that it came from. */
const defaultBaseUrl =
  process.env.EXPO_PUBLIC_API_URL ??
  (isWeb && globalThis.location ? `${location.origin}/api` : 'http://localhost:4010/api');

export const environments: Record<string, { baseUrl: string }> = {
  production: { baseUrl: defaultBaseUrl },
  sandbox: { baseUrl: defaultBaseUrl },
};

export const currentEnvironment = isProdEnv ? 'production' : 'sandbox';

export const baseApiUrl = environments[currentEnvironment].baseUrl;

/** The back-end that a tester chose in the developer console. The console stores it under these names. */
function chosenBaseUrl(): string | undefined {
  const name = storageCacheService.get<string>('selectedEnvironment');
  if (!name) return undefined;
  const savedEnvironments =
    storageCacheService.get<{ name: string; baseUrl: string }[]>('updatedEnvironmentArray');
  return savedEnvironments
    ? savedEnvironments.find(entry => entry.name === name)?.baseUrl
    : environments[name]?.baseUrl;
}

/** The back-end that this run talks to. Another choice in the developer console takes effect at the next start. */
export const selectedBaseUrl = ((!isProdEnv && chosenBaseUrl()) || baseApiUrl).trim().replace(/\/+$/, '');
