import { openUrl } from '#/platform/urls';
import { showErrorToast } from './toasts';

/** Opens an address that the bank has sent, outside the app. False when it can't be, or isn't safe; that is shown. */
export async function openLink(address = ''): Promise<boolean> {
  const isOpen = /^https:\/\//i.test(address) && (await openUrl(address));
  if (!isOpen) showErrorToast('common.errors.general_error');
  return isOpen;
}
