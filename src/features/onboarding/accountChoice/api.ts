import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { absentAs, flag, identifier, list, needed, openRecord, type Read, text } from '#/core/records';

/** A savings account of the customer's. */
export const AccountTypeDetail = openRecord({
  id: needed(identifier),
  accountNumber: needed(text),
  accountName: text,
  /** The holders of the account, in the bank's words. */
  holdingPattern: text,
  branchName: text,
  /** Investments are paid from this account. */
  isDefault: flag,
  isActive: flag,
});
export type AccountTypeDetail = Read<typeof AccountTypeDetail>;

export const fetchBankAccounts = async (accountId: AccountId) =>
  bodyOf(
    await onceRenewed(() =>
      Api.get(`UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchBankAccounts}`),
    ),
    absentAs([], list(AccountTypeDetail)),
  );

/** Makes this the savings account that investments are paid from. */
export async function updateBankAccount(accountId: AccountId, account: AccountTypeDetail) {
  const path = `UserManagement/BankAccount/${accountId}/updateBankAccountDetailsById/${account.id}`;
  expectDone(await onceRenewed(() => Api.post(path, { ...account, isDefault: true })));
}
