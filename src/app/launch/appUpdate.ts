import { pause } from '#/core/clock';
import { app_store_url, play_store_url } from '#/core/constants';
import { errors } from '#/core/errors';
import { updateFirebaseLog } from '#/core/remoteConfigLog';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppFirestoreConfigs } from '#/core/types';
import { isIOS } from '#/platform/build';
import { deviceInfo } from '#/platform/deviceInfo';
import { offerUpdate } from '#/platform/storeUpdate';
import { isOlderVersion } from './rules';

/** Between two offers of an update that nobody can go without. */
const OFFER_AGAIN_AFTER = 4500;

const storePage = isIOS ? app_store_url : play_store_url;

/** Android counts builds, iOS compares versions. Without a policy there is nothing to update to. */
function isUpdateDue({
  iosVersion = '1.0.0',
  androidVersion = 0,
}: AppFirestoreConfigs['appVersionUpdateConfig'] = {}) {
  return isIOS
    ? isOlderVersion(deviceInfo.version, iosVersion)
    : androidVersion > Number(deviceInfo.buildNumber);
}

async function offer(isForced: boolean) {
  const outcome = await offerUpdate({ isForced, storePage }).catch(() => 'notNeeded');
  if (outcome === 'failed') showErrorToast(errors.UpdateFailed);
  return outcome;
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
  while ((await offer(true)) !== 'notNeeded') await pause(OFFER_AGAIN_AFTER);
}
