import { withTimeout } from '#/core/clock';
import { goHome } from '#/core/navigation/navigation';
import { UserLogout } from '#/core/session/logout';
import { RemoveUserData } from '#/core/session/removal';
import { setSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';

/** Doesn't wait longer than this for the bank. */
const TIMEOUT = 3000;

/** The customer leaves the sign-up, and continues as a guest. */
export async function leaveOnboarding() {
  const { user } = useStore.getState();
  if (user) await withTimeout(UserLogout(user.id), TIMEOUT).catch(() => {});
  // As a guest, they keep what they had begun, since they may soon sign in again.
  setSessionState('guest');
  await RemoveUserData();
  goHome();
}
