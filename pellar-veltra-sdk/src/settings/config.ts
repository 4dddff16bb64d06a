import { aggregatorTermsUrl, anumatiOrigins } from '#/core/bankConfig';
import { isProdEnv, selectedBaseUrl } from '#/platform/build';
import { Environment } from './constants';

type EnvironmentName = keyof typeof Environment;

/** The settings of a visit. */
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
  /** The timeout of a request to the aggregator, in milliseconds. */
  replyTimeout: 30_000,
};

/**
 * The aggregator's URL can be set for a build. Without it, the bank's URL is used, because the sandbox bank also plays
 * the aggregator.
 */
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

/** Only a test bank may be called without TLS. */
const secure = isProdEnv || aggregator.protocol === 'https:' ? 's' : '';

/** The URL at which the aggregator issues its cookies ("http"), or opens its socket ("ws"). */
export const consentUrl = (protocol: 'http' | 'ws') =>
  `${protocol}${secure}://${getEnvConfig().aaDomain}/consentapi`;

export const AppConfig = {
  fiTypes: ['DEPOSIT'],
  casaFiTypes: ['DEPOSIT'],
  depositoryFiTypes: ['EQUITIES', 'ETF'],
  supportedFiTypes: ['DEPOSIT', 'EQUITIES', 'ETF'],
  /** Banks that are reached through a second aggregator, on its own web page. */
  anumatiRedirect: { DEPOSIT: ['sbi-fip'] },
  /** The origins on which that page may end. They may differ from the one on which it starts. */
  anumatiOrigins,
};
