import { openUrl } from '#/platform/urls';
import { ToastType } from '../settings/constants';
import { showToast } from '../store/app';
import { dispatch } from '../store/state';

/** Opens a page outside the app. If the phone can't, the customer is told. */
export async function openExternalUrl(url: string) {
  if (await openUrl(url)) return;
  const message = 'Something Went wrong, Please try again later';
  dispatch(showToast({ type: ToastType.DESCTRUCTIVE, message, timer: 5000 }));
}
