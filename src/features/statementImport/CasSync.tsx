import { CasSyncHolding } from './CasSyncHolding';
import { ImportSheets } from './ImportSheets';
import { lastImport } from './rules';
import { useStatementImport } from './useStatementImport';

interface CasSyncProps {
  /** The tab of the holdings that it belongs to, if any. */
  routeKey?: string;
  /** Whether the surrounding part of the screen is visible. */
  isInFront?: boolean;
}

/** A line below the totals: the age of the imported figures, with a button to update them. */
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
      <ImportSheets open={open} record={record} />
    </>
  );
}
