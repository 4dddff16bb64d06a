import { PRM_ERROR_CODE } from '#/core/constants';
import { saveDeviceRecord, uploadDeviceInfo } from '#/core/device/deviceRecord';
import { classifyError } from '#/core/http/failure';
import { systemCodeOf } from '#/core/http/outcome';
import { parseResponse } from '#/core/http/parseResponse';
import { type Infer, withDefault } from '#/core/schema';
import { RemoveBiometricData } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { RegisteredDevice } from '#/core/types';

/** After this many tries, the customer is asked to try again. */
const TRIES_PER_QUESTION = 5;

/** The timeout of an attempt, in milliseconds. It grows with each retry, so that a slow bank locks nobody out. */
const timeoutFor = (tries: number) => Math.min(tries * 15_000, 60_000);

/** The bank's record of this phone, or null if it has none. */
const FoundDevice = withDefault<Infer<typeof RegisteredDevice> | null>(null, RegisteredDevice);

/**
 * Any refusal counts as "unknown phone", whatever its message. That does no harm if it means something else:
 * registering a phone that the bank already knows changes nothing. Only a request that the bank has stopped must fail.
 */
function nullIfRefused(error: unknown) {
  const isStopped = systemCodeOf(error) === PRM_ERROR_CODE;
  if (classifyError(error) !== 'refused' || isStopped) throw error;
  return null;
}

const lookUpDevice = (tries = 1) =>
  uploadDeviceInfo(useStore.getState().deviceInfo, 'get', timeoutFor(tries))
    .then(reply => parseResponse(reply, FoundDevice))
    .catch(nullIfRefused);

let prefetchedDevice: ReturnType<typeof lookUpDevice> | undefined;

/**
 * Starts to look up this phone while the first screen is being built. `registerDevice` uses the result, or its failure.
 */
export function prefetchDevice() {
  prefetchedDevice = lookUpDevice();
  prefetchedDevice.catch(() => {});
}

async function register(tries: number) {
  const reply = await uploadDeviceInfo(useStore.getState().deviceInfo, 'post', timeoutFor(tries));
  return parseResponse(reply, RegisteredDevice);
}

/**
 * Looks up this phone at the bank, and registers it if it is new. Retries until that succeeds: nothing in the app works
 * without it. Returns whether the phone was new.
 */
export async function registerDevice(askToRetry: () => Promise<void>): Promise<boolean> {
  let isNew = false;
  for (let tries = 1; ; tries += 1) {
    try {
      const lookup = prefetchedDevice ?? lookUpDevice(tries);
      prefetchedDevice = undefined;
      const found = await lookup;
      // If the answer to the registration is lost, the next try finds the phone. It is still new.
      isNew ||= !found;
      const phone = found ?? (await register(tries));
      useStore.getState().setHoldingsPresent(phone.holdingsPresent ?? false);
      if (!phone.biometricSetup) RemoveBiometricData();
      saveDeviceRecord(phone);
      return isNew;
    } catch (error) {
      showErrorToast(error);
    }
    if (tries % TRIES_PER_QUESTION === 0) await askToRetry();
  }
}
