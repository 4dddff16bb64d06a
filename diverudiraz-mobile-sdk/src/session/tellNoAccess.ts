import { hasPendingAccount } from '../accounts/rules';
import type { AccountSubTypeSummary } from '../accounts/types';
import { ToastType } from '../settings/constants';
import { showToast } from '../store/app';
import { dispatch, getState } from '../store/state';

/** Tells the customer why none of these accounts can be opened: they are still being added, or can't be read. */
export function tellNoAccess(subTypes: AccountSubTypeSummary[] = []) {
  const { navigateForPendingMessage, fetchDataMessageFailed } = getState().app.translations;
  const accounts = subTypes.flatMap(({ accountDetail = [] }) => accountDetail);
  // Without any accounts, none has failed.
  const hasFailed = accounts.length > 0 && !hasPendingAccount(accounts);
  const message = hasFailed ? fetchDataMessageFailed : navigateForPendingMessage;
  dispatch(showToast({ type: ToastType.WARNING, message, timer: 5000 }));
}
