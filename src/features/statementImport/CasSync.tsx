import { CasSyncHolding } from './CasSyncHolding';
import { ImportSheets } from './ImportSheets';
import { lastImport } from './rules';
import { useStatementImport } from './useStatementImport';

interface CasSyncProps {
  routeKey: string;
  /** The tab that holds it is the one in sight. */
  isInFront: boolean;
}

/** Beneath the totals of the holdings: how old the figures from elsewhere are, and a way to renew them. */
export function CasSync({ routeKey, isInFront }: CasSyncProps) {
  const { record, load, open, isSending, start } = useStatementImport('sync', isInFront);
  return (
    <>
      <CasSyncHolding
        routeKey={routeKey}
        handleGenerateCasOtp={start}
        enableCas={!isSending && Boolean(record || load.isFailing)}
        formattedDate={lastImport(record)}
      />
      <ImportSheets {...{ open, record }} />
    </>
  );
}
