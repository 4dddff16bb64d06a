import { useState } from 'react';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { RefusedError } from '#/core/errors';
import { useBankChange } from '#/core/hooks/useBankCall';
import { clearQuery } from '#/core/query/queryClient';
import { showSuccessToast } from '#/core/toasts';
import { toggled } from '#/core/toggled';
import { useAccountId } from '#/core/user/account';
import { deleteExternalHoldings } from '../api';

export type ExternalDeletion = ReturnType<typeof useDeleteExternalHoldings>;

/** Lets the customer select holdings that are held elsewhere, and delete them from the app. */
export function useDeleteExternalHoldings(brokerType: string) {
  const [isSelecting, setIsSelecting] = useState(false);
  const [ticked, setTicked] = useState<(number | undefined)[]>([]);
  const accountId = useAccountId();

  const [remove, isDeleting] = useBankChange(async (rows: HoldingsRow[]) => {
    const ids = rows.map(({ instrumentId }) => instrumentId);
    const isAccepted = await deleteExternalHoldings(accountId, brokerType, ids).finally(clearQuery);
    setIsSelecting(false);
    setTicked([]);
    if (!isAccepted) throw new RefusedError('cas.delete_cas_in_progress_error');
    showSuccessToast('cas.delete_cas_success');
  });
  return {
    isSelecting,
    isDeleting,
    /** Ticks stay when the selection ends, but they only count for holdings that are in the list. */
    selectedOf: (rows: HoldingsRow[]) => rows.filter(({ instrumentId }) => ticked.includes(instrumentId)),
    toggle: ({ instrumentId }: HoldingsRow) => setTicked(before => toggled(before, instrumentId)),
    tick: (rows: HoldingsRow[]) => setTicked(rows.map(({ instrumentId }) => instrumentId)),
    toggleSelecting: () => setIsSelecting(!isSelecting),
    remove,
  };
}
