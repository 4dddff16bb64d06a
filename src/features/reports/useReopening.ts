import { useRef, useState } from 'react';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { useNavigationType } from '#/core/navigation';
import { openLink } from '#/core/openLink';
import { showErrorToast } from '#/core/toasts';
import { addBGDownloadData } from './backgroundStatements';
import { financialYearOf } from './financialYears';
import type { EarlierStatement } from './history';
import { startLongPolling } from './longPolling';
import { fetchStatement, outcomeOf } from './mfCentral';
import type { StatementStatus } from './StatementSheets';

const { STATUS_GENERATION_NO_DATA, STATUS_TECHNICAL_ERROR } = STATEMENT_DOWNLOAD_STATUS;

/** Why a statement didn't open. */
interface Answer {
  status?: StatementStatus;
  period?: string;
  reason?: string;
}

async function fetchOutcome(reference: string) {
  const reply = await fetchStatement(reference);
  return reply.status ? outcomeOf(reply) : STATUS_GENERATION_NO_DATA;
}

/** Asks for a fresh link to an earlier statement, and opens it. `answer` is for the sheets that say why there is none. */
export function useReopening() {
  const navigation = useNavigationType();
  /** The one that was pressed last; the answers to others come too late. */
  const latest = useRef<string>(undefined);
  const [opening, setOpening] = useState<string>();
  const [answer, setAnswer] = useState<Answer>();

  const follow = async ({ clientRefNo, label, fromDate }: EarlierStatement, outcome?: string) => {
    switch (outcome) {
      case STATUS_TECHNICAL_ERROR:
        return setAnswer({ reason: 'reports.technical_error' });
      case STATUS_GENERATION_NO_DATA:
        return setAnswer({ status: 'noData', period: label });
      case undefined: {
        // The sheet promises that the customer is told when it is made.
        setAnswer({ status: 'longer' });
        const year = String(financialYearOf(fromDate));
        await addBGDownloadData(year, clientRefNo);
        return startLongPolling(year);
      }
      default:
        await openLink(outcome);
    }
  };
  const open = async (statement: EarlierStatement) => {
    const { clientRefNo } = statement;
    latest.current = clientRefNo;
    setOpening(clientRefNo);
    const isWanted = () => latest.current === clientRefNo && navigation.isFocused();
    try {
      const outcome = await fetchOutcome(clientRefNo);
      if (isWanted()) await follow(statement, outcome);
    } catch (error) {
      if (isWanted()) showErrorToast(error);
    }
    if (latest.current === clientRefNo) setOpening(undefined);
  };
  return { opening, open, answer, close: () => setAnswer(undefined) };
}
