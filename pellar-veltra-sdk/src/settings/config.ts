import { aggregatorTermsUrl, anumatiOrigins } from '#/core/bankConfig';
import { isProdEnv, selectedBaseUrl } from '#/platform/build';
import { Environment } from './constants';

type EnvironmentName = keyof typeof Environment;

/** What a visit runs with. */
export const Config = {
  environment: Environment.PROD as EnvironmentName,
  tncUrl: aggregatorTermsUrl,
  versionName: '1.0.2',
  versionCode: 3,
  otpTimer: 30,
  maxAttempts: 3,
  maxOtpLength: 8,
  modalTimer: 3000,
  limitBankSelectionCount: 10,
  /** The timeout of a question to the aggregator. */
  replyLimit: 30_000,
};

/** The address can be set for a build. Without one, the bank answers for the aggregator too, as the sandbox does. */
const aggregator = new URL(process.env.EXPO_PUBLIC_AGGREGATOR_URL ?? selectedBaseUrl);

const hosts = {
  domain: `${selectedBaseUrl}/`,
  baseUrl: 'kv/',
  aaDomain: aggregator.host,
  rebitApiVersion: '1.1.2',
  aaId: 'pellar',
};

export const EnvConfig: Record<EnvironmentName, typeof hosts & { fiuId: string }> = {
  DEV: { ...hosts, fiuId: 'dav@aroruvoda' },
  TEST: { ...hosts, fiuId: 'dav@aroruvoda' },
  PROD: { ...hosts, fiuId: 'fiulive@veltra' },
};

/** An unknown name changes nothing. */
export function chooseEnvironment(name = '') {
  if (Object.keys(Environment).includes(name)) Config.environment = name as EnvironmentName;
}

export const getEnvConfig = () => EnvConfig[Config.environment];

/** Only a test bank may be spoken to in the clear. */
const secure = isProdEnv || aggregator.protocol === 'https:' ? 's' : '';

/** Where the aggregator gives out its cookies ("http"), and where its socket opens ("ws"). */
export const consentAddress = (protocol: 'http' | 'ws') =>
  `${protocol}${secure}://${getEnvConfig().aaDomain}/consentapi`;

export const AppConfig = {
  fiTypes: ['DEPOSIT'],
  casaFiTypes: ['DEPOSIT'],
  depositoryFiTypes: ['EQUITIES', 'ETF'],
  supportedFiTypes: ['DEPOSIT', 'EQUITIES', 'ETF'],
  /** Banks that a second aggregator asks, on a page of its own… */
  anumatiRedirect: { DEPOSIT: ['sbi-fip'] },
  /** …which may end on another address of that aggregator than it began on. */
  anumatiOrigins,
};
