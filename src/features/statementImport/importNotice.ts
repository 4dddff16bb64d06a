import { type CasRequestStatus, CasStatus, isImportInProgress } from './queries';

/** What this phone has stored about a customer's imports. The field names are those in the cache. */
export interface NoticeKeys {
  /** The day of the last correct code, as YYYYMMDD. */
  otp_verified_date?: string | null;
  globalCasMessageDisplayed?: boolean | null;
  globalCasFailedMessageDisplayed?: boolean | null;
  /** Set once this phone has seen an import of the customer. Earlier imports aren't announced. */
  freshAppInstalled?: boolean | null;
  /** The code for the latest import came by e-mail. */
  isCasByEmail?: boolean | null;
}

export type ImportNotice = 'completed' | 'failed';

/** The flags that mark a notice as shown. */
export const SHOWN_FLAGS = {
  completed: { globalCasMessageDisplayed: true },
  failed: { globalCasFailedMessageDisplayed: true },
} satisfies Record<ImportNotice, NoticeKeys>;

/** The values for an import that starts now. Its end will be announced. */
export const keysOfNewImport = (today: string, isCasByEmail = false): NoticeKeys => ({
  otp_verified_date: today,
  globalCasMessageDisplayed: false,
  globalCasFailedMessageDisplayed: false,
  freshAppInstalled: true,
  isCasByEmail,
});

/** The notice that the customer still has to see, and the changes to store in any case. */
export function importNotice(
  record: Pick<CasRequestStatus, 'status' | 'holdingCount'>,
  keys: NoticeKeys,
  today: string,
): { notice?: ImportNotice; changes: NoticeKeys } {
  const { status, holdingCount = 0 } = record;
  const changes: NoticeKeys = {};
  if (status !== CasStatus.PROCESSED && keys.globalCasMessageDisplayed) {
    changes.globalCasMessageDisplayed = false;
  }
  if (status !== CasStatus.FAILED && keys.globalCasFailedMessageDisplayed) {
    changes.globalCasFailedMessageDisplayed = false;
  }
  const isKnown = Boolean(keys.freshAppInstalled);
  if (isImportInProgress(record) && !isKnown) changes.freshAppInstalled = true;

  if (status === CasStatus.PROCESSED && !keys.globalCasMessageDisplayed) {
    const isNews = isKnown && holdingCount > 0 && keys.otp_verified_date === today;
    if (isNews) return { notice: 'completed', changes };
    return { changes: { ...changes, ...SHOWN_FLAGS.completed, freshAppInstalled: true } };
  }
  if (status === CasStatus.FAILED && !keys.globalCasFailedMessageDisplayed) {
    if (isKnown) return { notice: 'failed', changes };
    return { changes: { ...changes, ...SHOWN_FLAGS.failed, freshAppInstalled: true } };
  }
  return { changes };
}
