import { getStringBetween } from '../settings/wording';

/** One of the aggregator's cookies, parsed from the header that sets them. */
export const createCookie = (header: string, name: string) => ({
  name,
  value: getStringBetween(header, `${name}=`, '; '),
  domain: '',
  path: '/consentapi',
  version: '1',
});
