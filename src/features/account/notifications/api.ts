/*
 * Reads and changes the channels on which an account gets each kind of news. The query checks the
 * response against the entry schema, and the derived type is shared by the reader and the writer.
 * Both requests build their address with the same helper, so they differ only in the endpoint.
 */
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone } from '#/core/http/parseResponse';
import { useApiQuery } from '#/core/query/query';
import { array, boolean, type Infer, object, required, string, withDefault } from '#/core/schema';
import { type AccountId, useAccountId } from '#/core/user/account';

/** The channels by which the customer gets one kind of news. */
export const CommunicationMatrixEntry = object({
  communicationTopic: required(object({ subCategory: required(string), description: string })),
  modePush: required(withDefault(false, boolean)),
  modeEmail: required(withDefault(false, boolean)),
  modeSms: required(withDefault(false, boolean)),
});
export type CommunicationMatrixEntry = Infer<typeof CommunicationMatrixEntry>;

const matrixPath = (accountId: AccountId, endpoint: string) =>
  `UserManagement/CommunicationMatrix/${accountId}/${endpoint}`;

/**
 * An answer without a list becomes an empty array, so callers can go through the data without a
 * null check.
 */
export function useFetchCommunicationMatrix() {
  const accountId = useAccountId();
  return useApiQuery(
    {
      path: matrixPath(accountId, API_ENDPOINTS.fetchCommunicationMatrixByAccountId),
      withoutAccount: [],
    },
    withDefault([], array(CommunicationMatrixEntry)),
  );
}

export type Modes = Pick<CommunicationMatrixEntry, 'modePush' | 'modeEmail' | 'modeSms'>;

/**
 * Takes the account as an argument because a plain async function can't call the hook. All three
 * modes are sent, even if just one has changed.
 */
export async function updateNotificationMode(accountId: AccountId, subCategory: string, modes: Modes) {
  const path = matrixPath(accountId, API_ENDPOINTS.modeOfNotificationByAccountId);
  expectDone(await customerApi.put(path, { subCategory, ...modes }));
}
