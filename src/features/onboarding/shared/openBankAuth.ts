import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation';
import { showErrorToast } from '#/core/toasts';

/** Where the bank makes sure who a customer is, as several of its replies name it. */
export interface BankAuthPage {
  redirectUrl?: string;
  successUrl?: string;
  failureUrl?: string;
  authCode?: string;
}

/** Opens the bank's own page. Without an address there is nothing to open, and the customer stays. */
export function openBankAuth(page: BankAuthPage, deviceId?: number | null, isNtb?: boolean) {
  const { redirectUrl: uri, successUrl, failureUrl, authCode } = page;
  if (!uri) return showErrorToast(errors.SomethingWentWrong);
  navigate('web_view', { uri, successUrl, failureUrl, authCode, deviceId: deviceId ?? undefined, isNtb });
}
