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

/** Notes that a statement is being made. */
export const addBGDownloadData = (tenure: string, clientRefNumber = '') =>
  change(({ countOfBackgroundThread, downloadData }) => ({
    countOfBackgroundThread: countOfBackgroundThread + 1,
    downloadData: {
      ...downloadData,
      [tenure]: {
        isDownloading: true,
        clientRefNumber,
        mfCentralReportUrl: '',
        isMFCentralReportDownloaded: false,
        downloadCompleteTimeStamp: 0,
      },
    },
  }));

/** Notes how a statement ended: its link, "NO_DATA" or "TECHNICAL_ERROR". */
export const updateBGDownloadData = (tenure: string, outcome: string) =>
  change(record => {
    const { countOfBackgroundThread, downloadData } = record;
    if (!downloadData[tenure]) return record;
    return {
      countOfBackgroundThread: countOfBackgroundThread - 1,
      downloadData: {
        ...downloadData,
        [tenure]: {
          isDownloading: false,
          clientRefNumber: '',
          mfCentralReportUrl: outcome,
          isMFCentralReportDownloaded: outcome !== STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR,
          downloadCompleteTimeStamp: now(),
        },
      },
    };
  });

export const deleteBGDownloadData = (tenure: string) =>
  change(({ downloadData: { [tenure]: _, ...downloadData }, ...record }) => ({ ...record, downloadData }));

/** The statement of a period, or the one that was finished last. */
export function getDownloadedObjBasedOnFIFO({ downloadData }: BackgroundDownloadData, tenure?: string) {
  const tenures = Object.keys(downloadData);
  const finishedAt = (key: string) => downloadData[key].downloadCompleteTimeStamp ?? 0;
  const tenureForPopup = tenure ?? tenures.sort((a, b) => finishedAt(b) - finishedAt(a))[0];
  return tenures.length ? { tenureForPopup, ...downloadData[tenureForPopup] } : undefined;
}
