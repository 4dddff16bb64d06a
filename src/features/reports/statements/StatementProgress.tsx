import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { STATEMENT_DOWNLOAD_STATUS } from '#/core/constants';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { deleteBGDownloadData, nextAnnouncement, openStatement } from '../backgroundStatements';
import { nameOfYear } from '../financialYears';
import { StatementOtp } from './StatementOtp';
import { MFCentralDownloadSuccessModal, MFCentralErrorModal, type StatementStatus } from './StatementSheets';
import type { Stage } from './useStatementRequest';

const { STATUS_GENERATION_NO_DATA, STATUS_TECHNICAL_ERROR } = STATEMENT_DOWNLOAD_STATUS;

interface StatementProgressProps {
  stage?: Stage;
  close: () => void;
  isOtherSheetOpen: boolean;
}

/** Shows the progress of the requested statement, and then all finished ones, one after the other. */
export function StatementProgress({ stage, close, isOtherSheetOpen }: StatementProgressProps) {
  const { t } = useTranslation();
  const { tenureForViewReport } = useParams<'reports', 'mf_central_cg_statment'>();
  const isFocused = useIsFocused();
  const record = useStore(state => state.bgDownloadDataCG);
  const isFree = isFocused && !stage && !isOtherSheetOpen;
  const [announced, setAnnounced] = useState(tenureForViewReport);
  // The open sheet keeps its statement, even if another one is finished meanwhile.
  const finished = isFree ? nextAnnouncement(record, announced) : undefined;
  if (finished && finished !== announced) setAnnounced(finished);
  const outcome = finished && record.downloadData[finished].mfCentralReportUrl;
  const hasFailed = outcome === STATUS_TECHNICAL_ERROR;

  const statusOf = (): StatementStatus | undefined => {
    if (stage?.at === 'waiting' || stage?.at === 'longer') return stage.at;
    if (!outcome || hasFailed) return undefined;
    return outcome === STATUS_GENERATION_NO_DATA ? 'noData' : 'ready';
  };
  const year = stage?.at === 'waiting' ? stage.year : finished;
  const dismiss = () => (finished ? deleteBGDownloadData(finished) : close());
  const [view, isOpening] = useAsyncLock(async () => finished && openStatement(finished));
  return (
    <>
      <StatementOtp stage={stage?.at === 'code' ? stage : undefined} />
      <MFCentralDownloadSuccessModal
        status={statusOf()}
        period={year ? nameOfYear(Number(year), t) : undefined}
        onView={view}
        isOpening={isOpening}
        onClose={dismiss}
      />
      <MFCentralErrorModal
        reason={stage?.at === 'error' ? stage.reason : hasFailed ? 'reports.technical_error' : undefined}
        onClose={dismiss}
      />
    </>
  );
}
