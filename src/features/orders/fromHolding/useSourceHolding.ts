import { isSameFolio, useGoalHolding } from '#/bank/portfolio/folios';
import type { FolioHolding } from '#/bank/portfolio/types';
import { useOnNavigationFocus } from '#/core/navigation/navigation';

/**
 * The holding from which an order takes its units, read at each visit of the form. The bank may have refused the order
 * because some units were sold elsewhere.
 */
export function useSourceHolding(holding: FolioHolding): FolioHolding {
  const { rows, refetch } = useGoalHolding(holding);
  useOnNavigationFocus(() => void refetch({ cancelRefetch: false }));
  return rows?.find(row => isSameFolio(row, holding)) ?? holding;
}
