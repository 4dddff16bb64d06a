import { sleep } from '#/core/clock';
import { errors } from '#/core/errors';
import { updateFirebaseLog } from '#/core/remoteConfigLog';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppFirestoreConfigs } from '#/core/types';
import { isIOS } from '#/platform/build';
import { deviceInfo } from '#/platform/deviceInfo';
import { offerUpdate } from '#/platform/storeUpdate';
import { isOlderVersion } from './rules';

/** The delay before a failed offer is retried, in milliseconds. */
const RETRY_DELAY = 4500;

/** Compares build numbers on Android, and versions on iOS. Without a setting, no update is due. */
function isUpdateDue({
  iosVersion = '1.0.0',
  androidVersion = 0,
}: AppFirestoreConfigs['appVersionUpdateConfig'] = {}) {
  return isIOS
    ? isOlderVersion(deviceInfo.version, iosVersion)
    : androidVersion > Number(deviceInfo.buildNumber);
}

/** Offers an update. Returns false when the store has no newer version, or can't be reached. */
async function offer(isForced: boolean) {
  const outcome = await offerUpdate(isForced).catch(() => 'notNeeded');
  if (outcome === 'failed') {
    showErrorToast(errors.UpdateFailed);
    await sleep(RETRY_DELAY);
  }
  return outcome !== 'notNeeded';
}

/** Offers a newer version of the app. A forced update blocks the start until the store has nothing newer. */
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
