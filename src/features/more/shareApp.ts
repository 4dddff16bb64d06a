import { after } from '#/core/clock';
import { shareWithFriendsUrl } from '#/core/constants';
import { appI18n } from '#/core/i18n/i18n';
import { hideToasts } from '#/core/toasts';
import { shareText } from '#/platform/share';

/** Waits until a toast has gone. The phone's share sheet would freeze it. */
const TOAST_FADE_TIME = 500;

let cancelPending = () => {};

/** Opens the share sheet with a recommendation of the app, in the app's language. */
export function shareApp() {
  hideToasts();
  // Otherwise a double tap would open two share sheets.
  cancelPending();
  cancelPending = after(TOAST_FADE_TIME, () =>
    shareText({
      title: appI18n.t('reports.share_with_friends'),
      message: `${appI18n.t('account.share_app_writeup')} ${shareWithFriendsUrl}`,
    }),
  );
}
