import { pause } from '#/core/clock';
import { goHome } from '#/core/navigation';
import { RemoveUserData } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { UserLogout } from '#/features/account/logout';

/** A bank that takes longer to say goodbye is left without. */
const PATIENCE = 3000;

/** The customer gives up opening an account and looks around as a guest. */
export async function leaveOnboarding() {
  const { user } = useStore.getState();
  if (user) await Promise.race([UserLogout(user.id).catch(() => {}), pause(PATIENCE)]);
  await RemoveUserData();
  goHome();
}
