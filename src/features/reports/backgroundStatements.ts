import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';
import { now } from '#/core/clock';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { logErrorToCrashlytics } from '#/core/crash';
import { useStore } from '#/core/store';
import type { BackgroundDownloadData } from '#/core/types';

const KEY = CG_STATEMENT_KEYS.BACKGROUND_DOWNLOAD_DATA;

export const DEFAULT_BACKGROUND_DOWNLOAD_DATA: BackgroundDownloadData = {
  countOfBackgroundThread: 0,
  downloadData: {},
};

/** Shows a record to the screens, with the number of statements that wait to be opened. */
function publish(record: BackgroundDownloadData) {
  const entries = Object.values(record.downloadData);
  useStore.setState({
    bgDownloadDataCG: record,
    countOfCGDownloadedInBG: entries.filter(entry => entry.isMFCentralReportDownloaded).length,
  });
}

/**
 * The signed-in customer's statements, as the phone keeps them over restarts. Those of a customer who held the phone
 * before are deleted.
 */
export async function getBGDownloadData(): Promise<BackgroundDownloadData> {
  const record = await cacheService.get<BackgroundDownloadData>(KEY);
  const userId = useStore.getState().user?.id;
  const isOwn = Boolean(userId && record?.userId === userId);
  if (record && userId && !isOwn) await cacheService.remove(KEY);
  const own = isOwn ? record! : DEFAULT_BACKGROUND_DOWNLOAD_DATA;
  publish(own);
  return own;
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes the signed-in customer's record, one change after the other. */
function change(edit: (record: BackgroundDownloadData) => BackgroundDownloadData): Promise<void> {
  const result = lastChange.then(async () => {
    try {
      const record = await getBGDownloadData();
      const userId = useStore.getState().user?.id;
      const changed = edit(record);
      if (!userId || changed === record) return;
      publish({ ...changed, userId });
      await cacheService.set(KEY, { ...changed, userId });
    } catch (error) {
      logErrorToCrashlytics(error);
    }
  });
  lastChange = result;
  return result;
}

/** Notes that the statement of a financial year is being made. The record goes by the year in which that begins. */
export const addBGDownloadData = (year: string, clientRefNumber = '') =>
  change(({ countOfBackgroundThread, downloadData }) => ({
    countOfBackgroundThread: countOfBackgroundThread + 1,
    downloadData: {
      ...downloadData,
      [year]: {
        isDownloading: true,
        clientRefNumber,
        mfCentralReportUrl: '',
        isMFCentralReportDownloaded: false,
        downloadCompleteTimeStamp: 0,
      },
    },
  }));

/** Notes how a statement ended: its link, "NO_DATA" or "TECHNICAL_ERROR". */
export const updateBGDownloadData = (year: string, outcome: string) =>
  change(record => {
    const { countOfBackgroundThread, downloadData } = record;
    if (!downloadData[year]) return record;
    return {
      countOfBackgroundThread: countOfBackgroundThread - 1,
      downloadData: {
        ...downloadData,
        [year]: {
          isDownloading: false,
          clientRefNumber: '',
          mfCentralReportUrl: outcome,
          isMFCentralReportDownloaded: outcome !== STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR,
          downloadCompleteTimeStamp: now(),
        },
      },
    };
  });

export const deleteBGDownloadData = (year: string) =>
  change(({ downloadData: { [year]: _, ...downloadData }, ...record }) => ({ ...record, downloadData }));

/**
 * The year whose statement the customer is to hear of next: the preferred one, else the one that was finished last. One
 * that failed waits until all others are told.
 */
export function nextAnnouncement({ downloadData }: BackgroundDownloadData, preferred?: string) {
  const urgency = (year: string) => {
    const { isMFCentralReportDownloaded, downloadCompleteTimeStamp = 0 } = downloadData[year];
    if (year === preferred) return Number.POSITIVE_INFINITY;
    return downloadCompleteTimeStamp - (isMFCentralReportDownloaded ? 0 : Number.MAX_SAFE_INTEGER);
  };
  return Object.keys(downloadData)
    .filter(year => !downloadData[year].isDownloading)
    .sort((a, b) => urgency(b) - urgency(a))
    .at(0);
}
