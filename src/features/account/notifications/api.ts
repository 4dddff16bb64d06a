import { type AccountId, useAccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { useApiQuery } from '#/core/query';
import { absentAs, flag, list, needed, type Read, record, text } from '#/core/records';

/** The channels by which the customer gets one kind of news. */
export const CommunicationMatrixEntry = record({
  communicationTopic: needed(record({ subCategory: needed(text), description: text })),
  modePush: needed(absentAs(false, flag)),
  modeEmail: needed(absentAs(false, flag)),
  modeSms: needed(absentAs(false, flag)),
});
export type CommunicationMatrixEntry = Read<typeof CommunicationMatrixEntry>;

const ofAccount = (accountId: AccountId, endpoint: string) =>
  `UserManagement/CommunicationMatrix/${accountId}/${endpoint}`;

export function useFetchCommunicationMatrix() {
  const accountId = useAccountId();
  return useApiQuery(
    {
      path: ofAccount(accountId, API_ENDPOINTS.fetchCommunicationMatrixByAccountId),
      withoutAccount: [],
    },
    absentAs([], list(CommunicationMatrixEntry)),
  );
}

export type Modes = Pick<CommunicationMatrixEntry, 'modePush' | 'modeEmail' | 'modeSms'>;

export async function updateNotificationMode(accountId: AccountId, subCategory: string, modes: Modes) {
  const path = ofAccount(accountId, API_ENDPOINTS.modeOfNotificationByAccountId);
  expectDone(await onceRenewed(() => Api.put(path, { subCategory, ...modes })));
}
