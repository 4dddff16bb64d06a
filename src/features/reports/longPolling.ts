import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT, STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { getBGDownloadData, updateBGDownloadData } from './backgroundStatements';

const PERIOD = 10 * GLOBAL_TIMEOUT;
const { STATUS_DOWNLOAD_READY, STATUS_GENERATION_NO_DATA, STATUS_TECHNICAL_ERROR } =
  STATEMENT_DOWNLOAD_STATUS;

interface StatementStatusReply {
  status?: string;
  signedUrl?: string | null;
}

/** How a statement ended; undefined while it is being made, or when that can't be told. */
async function outcomeOf(clientRefNumber: string): Promise<string | undefined> {
  try {
    const { status, signedUrl } = bodyOf(
      await Api.post<StatementStatusReply>(API_ENDPOINTS.fetchReportsStatementMFCentral, { clientRefNumber }),
    );
    if (status === STATUS_DOWNLOAD_READY) return signedUrl?.trim() || undefined;
    if (status === STATUS_GENERATION_NO_DATA || status === STATUS_TECHNICAL_ERROR) return status;
  } catch {}
}

/** What ends the waiting for each statement. */
const tasks = new Map<string, () => void>();

/** Asks for a statement again and again, until it is finished. */
export function startLongPolling(tenure: string) {
  if (tasks.has(tenure)) return;
  let stopWaiting = () => {};
  const stop = () => {
    stopWaiting();
    tasks.delete(tenure);
  };
  const ask = async () => {
    const { downloadData } = await getBGDownloadData();
    const { isDownloading, clientRefNumber } = downloadData[tenure] ?? {};
    const outcome = isDownloading && clientRefNumber ? await outcomeOf(clientRefNumber) : undefined;
    if (tasks.get(tenure) !== stop) return;
    if (outcome) await updateBGDownloadData(tenure, outcome);
    if (outcome || !isDownloading) stop();
    else stopWaiting = after(PERIOD, ask);
  };
  tasks.set(tenure, stop);
  stopWaiting = after(PERIOD, ask);
}

/** The app leaves the screen: whoever comes back starts anew. */
export function stopLongPolling() {
  for (const stop of [...tasks.values()]) stop();
}
