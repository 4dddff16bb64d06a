import type { AxiosResponse } from 'axios';
import { keepDeviceRecord, uploadDeviceInfo } from '#/core/deviceRecord';
import { bodyOf } from '#/core/http/bodyOf';
import { RemoveBiometricData } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { type DeviceInfo, RegisteredDevice } from '#/core/types';

const TRIES = 5;

/** How long a start waits for an answer. Later tries wait longer: a slow bank must not keep a customer out. */
const patience = (tries: number) => Math.min(tries * 15_000, 60_000);

/** The bank's way to say that it has never met a phone: a true answer with no record in it. A failure has no status. */
function isUnknown(reply?: Partial<AxiosResponse<(DeviceInfo & { status?: number }) | null>>) {
  const { status = 0, data } = reply ?? {};
  return status >= 200 && status <= 299 && (!data || data.status === 400);
}

const lookUp = (tries = 1) => uploadDeviceInfo(useStore.getState().deviceInfo, 'get', patience(tries));

let earlyAnswer: ReturnType<typeof lookUp> | undefined;

/** Asks the bank for this phone while the first screen is still being built. A failure is told when it is met. */
export function lookUpEarly() {
  earlyAnswer = lookUp();
  earlyAnswer.catch(() => {});
}

/** Finds this phone at the bank, or makes it known there. True when it is new. */
async function findOrRegister(tries: number): Promise<boolean> {
  const { deviceInfo, setHoldingsPresent } = useStore.getState();
  const answer = earlyAnswer ?? lookUp(tries);
  earlyAnswer = undefined;
  const found = await answer;
  const isNew = isUnknown(found);
  const reply = isNew ? await uploadDeviceInfo(deviceInfo, 'post', patience(tries)) : found;
  const phone = bodyOf(reply, RegisteredDevice);
  setHoldingsPresent(phone.holdingsPresent ?? false);
  if (!phone.biometricSetup) await RemoveBiometricData();
  await keepDeviceRecord(phone);
  return isNew;
}

/** As `findOrRegister`, and again until it works: nothing in the app does without the bank. */
export async function meetDevice(askToRetry: () => Promise<void>): Promise<boolean> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await findOrRegister(tries);
    } catch (error) {
      showErrorToast(error);
    }
    if (tries % TRIES === 0) await askToRetry();
  }
}
