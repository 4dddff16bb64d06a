import { openUrl } from '#/platform/urls';
import { errors } from './errors';
import { showErrorToast } from './toasts';

/** Opens an address outside the app: a page, or a mail to write. False when the phone can't; that is shown. */
export async function openOutside(address: string, complaint: string = errors.doNotKnowHowToOpenURL) {
  const isOpen = await openUrl(address);
  if (!isOpen) showErrorToast(complaint);
  return isOpen;
}

/** Opens an address that the bank has sent, outside the app. False when it can't be, or isn't safe; that is shown. */
export async function openLink(address = ''): Promise<boolean> {
  const complaint = 'common.errors.general_error';
  if (/^https:\/\//i.test(address)) return openOutside(address, complaint);
  showErrorToast(complaint);
  return false;
}
