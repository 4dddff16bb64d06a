import { errors } from '#/core/errors';
import { pushOnce } from '#/core/navigation/navigation';
import { type Id, type Infer, object, string } from '#/core/schema';
import { showErrorToast } from '#/core/toasts';

/** The fields for the bank's own identification page, which several replies contain. */
export const bankAuthPage = { redirectUrl: string, successUrl: string, failureUrl: string, authCode: string };
export const BankAuthPage = object(bankAuthPage);
export type BankAuthPage = Infer<typeof BankAuthPage>;

/**
 * Opens the bank's own identification page, or shows an error if there is no URL. When the page ends,
 * `AuthenticationPage` opens the next step.
 */
export function openBankAuth(page: BankAuthPage, deviceId?: Id | null, isNtb?: boolean) {
  const { redirectUrl: uri, successUrl, failureUrl, authCode } = page;
  if (!uri) return showErrorToast(errors.SomethingWentWrong);
  pushOnce('web_view', { uri, successUrl, failureUrl, authCode, deviceId: deviceId ?? undefined, isNtb });
}
