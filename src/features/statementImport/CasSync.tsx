import { CasSyncHolding } from './CasSyncHolding';
import { ImportSheets } from './ImportSheets';
import { lastImport } from './rules';
import { useStatementImport } from './useStatementImport';

interface CasSyncProps {
  /** The tab of the holdings beneath which it hangs, if any. */
  routeKey?: string;
  /** What holds it is in sight on its screen. */
  isInFront?: boolean;
}

/** Beneath totals: how old the figures from elsewhere are, and a way to renew them. */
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
