import { after } from '#/core/clock';
import { shareWithFriendsUrl } from '#/core/constants';
import { appI18n } from '#/core/i18n';
import { hideToasts } from '#/core/toasts';
import { shareText } from '#/platform/share';

/** Time for a toast to go: the phone's sheet would freeze it in its place. */
const TOAST_GONE = 500;

/** Lets the customer recommend the app, in its language. */
export function shareApp() {
  hideToasts();
  after(TOAST_GONE, () =>
    shareText({
      title: appI18n.t('reports.share_with_friends'),
      message: `${appI18n.t('account.share_app_writeup')} ${shareWithFriendsUrl}`,
    }),
  );
}
