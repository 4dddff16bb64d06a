import { openUrl } from '#/platform/urls';
import { errors } from '../errors';
import { isAway, whenInForeground } from '../session/tellCustomer';
import { showErrorToast } from '../toasts';
import { sameScreenCheck } from './navigation';

/** Opens a URL outside the app: a web page, or a new email. If the phone can't, shows an error and returns false. */
export async function openExternalUrl(url: string, errorMessage: string = errors.doNotKnowHowToOpenURL) {
  if (isAway()) {
    // An iPhone would refuse to open it, and Android would only pretend to.
    const isSameScreen = sameScreenCheck();
    await new Promise<void>(whenInForeground);
    // The app may have locked.
    if (!isSameScreen()) return false;
  }
  const isOpen = await openUrl(url);
  if (!isOpen) showErrorToast(errorMessage);
  return isOpen;
}

/**
 * Opens a URL that the bank has sent, outside the app. If it is unsafe or the phone can't open it, shows an error and
 * returns false.
 */
export async function openLink(url = ''): Promise<boolean> {
  const errorMessage = 'common.errors.general_error';
  if (/^https:\/\//i.test(url)) return openExternalUrl(url, errorMessage);
  showErrorToast(errorMessage);
  return false;
}
