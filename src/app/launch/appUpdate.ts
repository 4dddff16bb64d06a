import { pause } from '#/core/clock';
import { errors } from '#/core/errors';
import { updateFirebaseLog } from '#/core/remoteConfigLog';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppFirestoreConfigs } from '#/core/types';
import { isIOS } from '#/platform/build';
import { deviceInfo } from '#/platform/deviceInfo';
import { offerUpdate } from '#/platform/storeUpdate';
import { isOlderVersion } from './rules';

/** An offer that came to nothing isn't made again at once. */
const OFFER_AGAIN_AFTER = 4500;

/** Android counts builds, iOS compares versions. Without a policy there is nothing to update to. */
function isUpdateDue({
  iosVersion = '1.0.0',
  androidVersion = 0,
}: AppFirestoreConfigs['appVersionUpdateConfig'] = {}) {
  return isIOS
    ? isOlderVersion(deviceInfo.version, iosVersion)
    : androidVersion > Number(deviceInfo.buildNumber);
}

/** False once there is nothing left to update, as far as the store tells. */
async function offer(isForced: boolean) {
  const outcome = await offerUpdate(isForced).catch(() => 'notNeeded');
  if (outcome === 'failed') {
    showErrorToast(errors.UpdateFailed);
    await pause(OFFER_AGAIN_AFTER);
  }
  return outcome !== 'notNeeded';
}

/** Offers a newer version. A forced one holds the start until there is nothing left to update; others don't. */
export async function updateApp() {
  const policy = useStore.getState().appFirestoreConfigs?.appVersionUpdateConfig;
  updateFirebaseLog({ key: 'AppVersionUpdate Config', value: policy });
  if (!isUpdateDue(policy)) return;
  if (policy?.updateType !== 'immediate') {
    offer(false);
    return;
  }
  let isDue = true;
  while (isDue) isDue = await offer(true);
}
