import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT, STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { failureOf } from '#/core/http/failure';
import { appI18n } from '#/core/i18n';
import { getCurrentRoute, getRootState } from '#/core/navigation';
import { sessionState } from '#/core/session/state';
import { showInfoToast, showSuccessToast } from '#/core/toasts';
import { getBGDownloadData, updateBGDownloadData } from './backgroundStatements';
import { nameOfYear } from './financialYears';
import { fetchStatement, outcomeOf } from './mfCentral';

const PERIOD = 10 * GLOBAL_TIMEOUT;

/** What ends the waiting for each statement. */
const tasks = new Map<string, () => void>();

/**
 * How a statement has ended, if it has. The phone may have kept it for longer than the bank did: what the bank no longer
 * knows would be waited for for ever, and couldn't be asked for anew.
 */
async function currentOutcome(clientRefNumber?: string) {
  if (!clientRefNumber) return STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR;
  try {
    return outcomeOf(await fetchStatement(clientRefNumber));
  } catch (failure) {
    return failureOf(failure) === 'refused' ? STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR : undefined;
  }
}

/** Asks for the statement of a financial year again and again, until it is finished. */
export function startLongPolling(year: string) {
  if (tasks.has(year)) return;
  let stopWaiting = () => {};
  const stop = () => {
    stopWaiting();
    tasks.delete(year);
  };
  const ask = async () => {
    const { downloadData } = await getBGDownloadData();
    const { isDownloading, clientRefNumber } = downloadData[year] ?? {};
    const outcome = isDownloading ? await currentOutcome(clientRefNumber) : undefined;
    if (tasks.get(year) !== stop) return;
    if (outcome) {
      await updateBGDownloadData(year, outcome);
      tellElsewhere(year, outcome);
    }
    if (outcome || !isDownloading) stop();
    else stopWaiting = after(PERIOD, ask);
  };
  tasks.set(year, stop);
  stopWaiting = after(PERIOD, ask);
}

/** The app leaves the screen: whoever comes back starts anew. */
export function stopLongPolling() {
  for (const stop of [...tasks.values()]) stop();
}

/** The tabs and the screen of the statement show by themselves what has come. All other screens are told by a toast. */
function tellElsewhere(year: string, outcome: string) {
  const root = getRootState();
  const isShown =
    root?.routes[root.index]?.name === 'landing' || getCurrentRoute() === 'mf_central_cg_statment';
  if (isShown || sessionState() !== 'signedIn') return;
  const statementDuration = nameOfYear(Number(year), appI18n.t);
  if (outcome === STATEMENT_DOWNLOAD_STATUS.STATUS_GENERATION_NO_DATA)
    showInfoToast(appI18n.t('reports.no_data_from_mf_central', { statementDuration }));
  else if (outcome !== STATEMENT_DOWNLOAD_STATUS.STATUS_TECHNICAL_ERROR)
    showSuccessToast(appI18n.t('reports.statement_downloaded_duration', { statementDuration }));
}
