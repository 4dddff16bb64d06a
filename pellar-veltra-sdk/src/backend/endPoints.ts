/** Paths at the bank's back-end. */
export const EndPoints = {
  aaWebToken: 'user-consent/v1/aaWebToken',
  generateConsentHandles: 'user-consent/v2/generateConsentHandles',
  approvedAccounts: 'user-consent/v2/approved-accounts',
  fips: 'cms/v1/pellarbanks',
  cmsTranslations: 'cms/v1/i18n',
  cmsCommonMisc: 'cms/v1/commonmisc',
  eventLogDetails: 'support/v1/event/event-log-details',
  onboard: 'user-consent/v1/account/data/onboard',
};
