import { brokerSites, consentManagerUrls } from '#/core/bankConfig';
import { environments, selectedBaseUrl } from '#/platform/build';

export const Environment = { DEV: 'DEV', TEST: 'TEST', PROD: 'PROD' } as const;
export type Environment = keyof typeof Environment;

/** The package's settings. The app that opens it chooses the environment. */
export const Config = {
  environment: Environment.PROD as Environment,
  versionName: '1.0.1',
  versionCode: 2,
  /** The kinds of account that the transactions of a class can be filtered by. */
  assetTypes: { DEPOSIT: ['SAVINGS', 'CURRENT'], INVESTMENT: ['EQUITIES'], LIABILITIES: [] },
  /** How often the home screen introduces demat accounts. */
  introModalLimitCount: 1,
};

/** An unknown name changes nothing. */
export function chooseEnvironment(name = '') {
  if (Object.keys(Environment).includes(name)) Config.environment = name as Environment;
}

const ACCOUNT_OPENING =
  'lp/open-trading-account2in1_1?utm_Source=&utm_Medium=PLNVIA&utm_Campaign=Homepage&utm_Term=ZTRNew&utm_Content=open_trading_account_Generic';

const urlsFor = (domain: string, kind: 'production' | 'test') => ({
  domain,
  /** The path below which the passbook's back-end answers. */
  baseUrl: 'kv',
  /** Where customers revoke a consent. */
  pellarWeblink: consentManagerUrls[kind],
  casFAQWebLink: `${domain}/kv/cms/index.html`,
  openVELTRAAccount: `${brokerSites[kind]}/${ACCOUNT_OPENING}`,
});

// In test builds, the back-end of the app also serves the passbook.
const testUrls = urlsFor(selectedBaseUrl, 'test');

export const EnvConfig = {
  DEV: testUrls,
  TEST: testUrls,
  PROD: urlsFor(environments.production.baseUrl, 'production'),
};

export const getEnvConfig = () => EnvConfig[Config.environment];
