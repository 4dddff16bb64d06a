import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, listOf } from '#/core/http/bodyOf';

/** A savings account of the customer's. */
export interface AccountTypeDetail {
  id: number;
  accountNumber: string;
  accountName?: string;
  /** Who holds it, in the bank's words. */
  holdingPattern?: string;
  branchName?: string;
  /** The one that investments are paid from. */
  isDefault?: boolean;
  isActive?: boolean;
}

export const fetchBankAccounts = async (accountId: AccountId) =>
  listOf(
    await Api.get<AccountTypeDetail[]>(
      `UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchBankAccounts}`,
    ),
  );

/** Makes a savings account the one that investments are paid from. */
export async function updateBankAccount(accountId: AccountId, account: AccountTypeDetail) {
  const path = `UserManagement/BankAccount/${accountId}/updateBankAccountDetailsById/${account.id}`;
  bodyOf(await Api.post(path, { ...account, isDefault: true }));
}
