import { getStringBetween } from '../settings/wording';

/** One of the aggregator's cookies, read from the header in which it gives them out. */
export const createCookie = (header: string, name: string) => ({
  name,
  value: getStringBetween(header, `${name}=`, '; '),
  domain: '',
  path: '/consentapi',
  version: '1',
});
