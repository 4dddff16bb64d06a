import type { ReactNode } from 'react';
import { useIsOnline } from '#/core/useIsOnline';
import { Box } from '../Box';
import { scale } from '../theme/scale';
import { LoadFailed } from './LoadFailed';
import { PageLoader } from './PageLoader';

/** What `useApiQuery` and its paged sister tell about a read. */
export interface Load {
  isFailing: boolean;
  tryAgain: () => void;
}

interface GateProps<Data> {
  /** The reads that the data come from. */
  loads: Load[];
  /** Undefined until all of them have arrived. */
  data?: Data;
  /** Stands there when the data hold nothing: no rows, or no account to have any. */
  empty?: ReactNode;
  children?: (data: Data) => ReactNode;
  /** For a place among others. */
  isSmall?: boolean;
}

/**
 * Shows what the bank sent, once it has. Until then it says how that stands: loading, no connection, or failed, with
 * a way to try again. Without data and children it is that word alone.
 */
export function Gate<Data>({ loads, data, empty, children, isSmall }: GateProps<Data>) {
  if (data === undefined || data === null) return <Awaited {...{ loads, isSmall }} />;
  const isEmpty = typeof data === 'object' && Object.keys(data).length === 0;
  return isEmpty && empty ? empty : children?.(data);
}

/** A failed load is tried again by itself too. */
function Awaited({ loads, isSmall }: Pick<GateProps<never>, 'loads' | 'isSmall'>) {
  const isOnline = useIsOnline();
  const failing = loads.filter(({ isFailing }) => isFailing);
  const tryAgain = () => {
    for (const load of failing) load.tryAgain();
  };
  return (
    <Box flexGrow={1} justifyContent="center" minHeight={scale(isSmall ? 150 : 260)}>
      {failing.length > 0 || !isOnline ? (
        <LoadFailed onRetry={tryAgain} />
      ) : (
        <PageLoader newLoader={!isSmall} />
      )}
    </Box>
  );
}
