import type { TFunction } from 'i18next';
import { dateFormats } from '#/core/constants';
import { changeExistingDate, convertToIST, formatDateWithCustomFormat } from '#/core/dates/dates';
import { translateIfKey } from '#/core/i18n/i18n';
import { type CasRequestStatus, CasStatus } from './queries';

/** Where an import is offered: on its own screen, on a banner, or below the holdings. */
export type ImportMode = 'route' | 'banner' | 'sync';

/** The maximum number of codes. The bank counts them. */
const MAX_CODES = 5;

/** The reason why another import can't start. It is also the name of the sheet that explains it. */
export function obstacleTo({ isAllowed, status, mfOtpAttempts }: CasRequestStatus, mode: ImportMode) {
  if (isAllowed) return undefined;
  const isSync = mode === 'sync';
  // Comes first: the status may still be that of an earlier import.
  if (mfOtpAttempts === MAX_CODES) return 'failedAttempts';
  if (status === CasStatus.PROCESSED) return isSync ? 'upToDate' : 'notAllowed';
  return isSync ? 'takingLonger' : 'notAllowed';
}

export type CasInfoType = 'notAllowed' | 'failed' | 'failedAttempts';

/** The title that explains why an import isn't possible, or not yet. */
export function infoTitle(type: CasInfoType, t: TFunction, record?: CasRequestStatus): string {
  switch (type) {
    case 'notAllowed':
      return t('cas.cas_not_allowed');
    case 'failed':
      return translateIfKey(record?.reason || 'cas.cas_failed');
    case 'failedAttempts':
      return `${t('cas.cas_failed_attempts')} ${retryTime(record?.triggeredDate) || t('common.tomorrow')}`;
  }
}

/** One hour after the last code was requested. */
const retryTime = (triggeredDate?: string) =>
  convertToIST(changeExistingDate(triggeredDate, 1, 'hour'), dateFormats.hhmmAOnDDMMYYYY_SLASH);

/** The date of the last update of imported holdings. Empty if there was none. */
export const lastImport = (record?: CasRequestStatus) =>
  formatDateWithCustomFormat(record?.lastSuccessfulFetchDate, dateFormats.DOMMM_h_mm_A);
