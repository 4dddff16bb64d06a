import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';
import { now } from '#/core/clock';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { logErrorToCrashlytics } from '#/core/crash';
import { useStore } from '#/core/store';
import { BackgroundDownloadData } from '#/core/types';

const KEY = CG_STATEMENT_KEYS.BACKGROUND_DOWNLOAD_DATA;

const DEFAULT_BACKGROUND_DOWNLOAD_DATA: BackgroundDownloadData = {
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

let last: Promise<unknown> = Promise.resolve();

/** Nobody reads or changes the record while another does. */
function inTurn<Result>(run: () => Promise<Result>): Promise<Result> {
  const result = last.then(run);
  last = result.catch(() => {});
  return result;
}

async function read(): Promise<BackgroundDownloadData> {
  const record = await cacheService.get(KEY, BackgroundDownloadData);
  const userId = useStore.getState().user?.id;
  const isOwn = Boolean(userId && record?.userId === userId);
  if (record && userId && !isOwn) await cacheService.remove(KEY);
  const own = isOwn ? record! : DEFAULT_BACKGROUND_DOWNLOAD_DATA;
  publish(own);
  return own;
}

/**
 * The signed-in customer's statements, as the phone keeps them over restarts. Those of a customer who held the phone
 * before are deleted.
 */
export const getBGDownloadData = () => inTurn(read);

type Statements = BackgroundDownloadData['downloadData'];

const change = (edit: (statements: Statements) => Statements) =>
  inTurn(async () => {
    try {
      const { downloadData: known } = await read();
      const userId = useStore.getState().user?.id;
      const downloadData = edit(known);
      if (!userId || downloadData === known) return;
      const countOfBackgroundThread = Object.values(downloadData).filter(entry => entry.isDownloading).length;
      const record = { userId, countOfBackgroundThread, downloadData };
      publish(record);
      await cacheService.set(KEY, record);
    } catch (error) {
      logErrorToCrashlytics(error);
    }
  });

/** Notes that the statement of a financial year is being made. The record goes by the year in which that begins. */
export const addBGDownloadData = (year: string, clientRefNumber = '') =>
  change(statements => ({
    ...statements,
    [year]: {
      isDownloading: true,
      clientRefNumber,
      mfCentralReportUrl: '',
      isMFCentralReportDownloaded: false,
      downloadCompleteTimeStamp: 0,
    },
  }));

/** Notes how a statement ended: its link, "NO_DATA" or "TECHNICAL_ERROR". */
export const updateBGDownloadData = (year: string, outcome: string) =>
  change(statements => {
    if (!statements[year]) return statements;
    const end = {
      isDownloading: false,
      clientRefNumber: '',
      mfCentralReportUrl: outcome,
      isMFCentralReportDownloaded: outcome !== STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR,
      downloadCompleteTimeStamp: now(),
    };
    return { ...statements, [year]: end };
  });

export const deleteBGDownloadData = (year: string) => change(({ [year]: _, ...others }) => others);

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
