import type { TFunction } from 'i18next';
import { dateFormats } from '#/core/constants';
import { changeExistingDate, convertToIST, formatDateWithCustomFormat } from '#/core/dates';
import { textOf } from '#/core/i18n';
import { type CasRequestStatus, CasStatus } from './queries';

/** Where an import is offered: on its own screen, on a banner, or beneath the holdings. */
export type ImportMode = 'route' | 'banner' | 'sync';

/** The bank counts the codes that it sends, and stops here. */
const MOST_CODES = 5;

/** What keeps another import from starting; the sheet of that name tells the customer. */
export function obstacleTo({ isAllowed, status, mfOtpAttempts }: CasRequestStatus, mode: ImportMode) {
  if (isAllowed) return undefined;
  const isSync = mode === 'sync';
  if (status === CasStatus.PROCESSED) return isSync ? 'upToDate' : 'notAllowed';
  if (mfOtpAttempts === MOST_CODES) return 'failedAttempts';
  return isSync ? 'takingLonger' : 'notAllowed';
}

export type CasInfoType = 'notAllowed' | 'failed' | 'failedAttempts';

/** Why there is no import, or no other one yet. */
export function infoTitle(type: CasInfoType, t: TFunction, record?: CasRequestStatus): string {
  switch (type) {
    case 'notAllowed':
      return t('cas.cas_not_allowed');
    case 'failed':
      return textOf(record?.reason || 'cas.cas_failed');
    case 'failedAttempts':
      return `${t('cas.cas_failed_attempts')} ${retryTime(record?.triggeredDate) || t('common.tomorrow')}`;
  }
}

/** An hour after the latest code was asked for. */
const retryTime = (triggeredDate?: string) =>
  convertToIST(changeExistingDate(triggeredDate, 1, 'hour'), dateFormats.hhmmAOnDDMMYYYY_SLASH);

/** When outside holdings were last brought up to date; empty when they never were. */
export const lastImport = (record?: CasRequestStatus) =>
  formatDateWithCustomFormat(record?.lastSuccessfulFetchDate, dateFormats.DOMMM_h_mm_A);
