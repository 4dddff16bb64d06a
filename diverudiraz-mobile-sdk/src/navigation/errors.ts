import type { IconName } from '../kit/icons';
import type { StringKey } from '../settings/strings';

export const ErrorType = {
  INTERNET: 'internet',
  API: 'api',
  MAINTAINENCE: 'maintainence',
  SESSION_EXPIRED: 'sessionExpired',
  SSO_CUG_ACCESS: 'ssoCugExpired',
} as const;
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];

interface ErrorEntry {
  icon: IconName;
  title: StringKey;
  description: StringKey;
  button: StringKey;
}

/** What the error view shows for each kind. */
export const ErrorConfig: Record<ErrorType, ErrorEntry> = {
  internet: {
    icon: 'NoInternet',
    title: 'internetErrorTitle',
    description: 'internetErrorDesc',
    button: 'gotoSettings',
  },
  api: { icon: 'Failure', title: 'apiErrorTitle', description: 'apiErrorDesc', button: 'retry' },
  maintainence: {
    icon: 'Failure',
    title: 'scheduledMaintainenceTitle',
    description: 'scheduledMaintainenceDesc',
    button: 'retry',
  },
  sessionExpired: {
    icon: 'Failure',
    title: 'sessionExpiredTitle',
    description: 'sessionExpiredDesc',
    button: 'goBack',
  },
  ssoCugExpired: { icon: 'Failure', title: 'ssoCugTitle', description: 'ssoCugDesc', button: 'goBack' },
};
