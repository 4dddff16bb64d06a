import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { number, object } from '#/core/schema';
import type { AccountId } from '#/core/user/account';

/**
 * Deletes holdings that are held elsewhere from the bank's records. That takes the bank a while. Returns false if it
 * had already been asked to.
 */
export async function deleteExternalHoldings(
  accountId: AccountId,
  brokerType: string,
  instrumentIds: (number | undefined)[],
) {
  const path = `Transaction/Transaction/${accountId}/${API_ENDPOINTS.deleteExternalHoldings}`;
  const filterArray = instrumentIds.map(instrumentId => ({ instrumentId }));
  const request = { isDeleteAll: false, filterArray, brokerType };
  const reply = parseResponse(
    await customerApi.patch(path, request),
    object({ updateTransactionCount: number }),
  );
  return (reply.updateTransactionCount ?? 0) > 0;
}
