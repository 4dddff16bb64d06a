import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation';
import type { Id } from '#/core/records';
import { showErrorToast } from '#/core/toasts';

/** The address of the bank's own identification page, as several replies contain it. */
export interface BankAuthPage {
  redirectUrl?: string;
  successUrl?: string;
  failureUrl?: string;
  authCode?: string;
}

/** Opens the bank's own identification page. Without an address nothing opens. */
export function openBankAuth(page: BankAuthPage, deviceId?: Id | null, isNtb?: boolean) {
  const { redirectUrl: uri, successUrl, failureUrl, authCode } = page;
  if (!uri) return showErrorToast(errors.SomethingWentWrong);
  navigate('web_view', { uri, successUrl, failureUrl, authCode, deviceId: deviceId ?? undefined, isNtb });
}
