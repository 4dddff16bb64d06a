import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { flag, list, needed, number, type Read, record, text } from '#/core/records';
import { contextOf, reportingPath, type UserId } from '#/features/portfolio/api';
import { FolioHolding } from '#/features/portfolio/types';

/** An account with a fund house, which an order for one of its schemes can go into. */
export const Folio = record({
  serviceProviderAccountId: needed(number),
  serviceProviderAccountNumber: needed(text),
  /** 1 when it holds the scheme already, 0 when it holds others of the same house. */
  existingInvestment: number,
  isHeldAway: flag,
});
export type Folio = Read<typeof Folio>;

/** The folios of a scheme's fund house. */
export const foliosQuery = (accountId: AccountId, instrumentId: number) => ({
  path: `UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchFolioByAccountId}`,
  params: { instrumentId },
});

/** Those held elsewhere take no orders from here. */
export const takingOrders = (folios: Folio[]) => folios.filter(({ isHeldAway }) => !isHeldAway);

/** The customer's folios that an order for a scheme can go into. */
export async function fetchFolios(accountId: number, instrumentId: number) {
  const { path, params } = foliosQuery(accountId, instrumentId);
  return takingOrders(bodyOf(await Api.get(path, { params }), list(Folio)));
}

/** One folio's units of a scheme, goal by goal. */
export const goalRowsQuery = (
  accountId: AccountId,
  userId: UserId,
  { instrumentId, serviceProviderAccountNumber }: FolioHolding,
) => ({
  path: reportingPath(accountId, 'fetchHoldings'),
  params: {
    searchFilter: { instrumentId, serviceProviderAccountNumber },
    contextFilter: contextOf(userId),
    includeAllGoals: true,
    fieldsToInclude: ['goalTargetAmount', 'goalEndDate', 'goalType'],
  },
});

export const GoalRows = record({ data: needed(list(FolioHolding)) });

export async function fetchGoalRows(...of: Parameters<typeof goalRowsQuery>) {
  const { path, params } = goalRowsQuery(...of);
  return bodyOf(await Api.get(path, { params }), GoalRows).data;
}

/**
 * Asks the bank to forget holdings that are held elsewhere, which takes it a while. False when it has been asked
 * before.
 */
export async function deleteExternalHoldings(
  accountId: AccountId,
  brokerType: string,
  instrumentIds: (number | undefined)[],
) {
  const path = `Transaction/Transaction/${accountId}/${API_ENDPOINTS.deleteExternalHoldings}`;
  const filterArray = instrumentIds.map(instrumentId => ({ instrumentId }));
  const request = { isDeleteAll: false, filterArray, brokerType };
  const reply = bodyOf(
    await onceRenewed(() => Api.patch(path, request)),
    record({ updateTransactionCount: number }),
  );
  return (reply.updateTransactionCount ?? 0) > 0;
}
