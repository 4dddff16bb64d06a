import { sleep } from '#/core/clock';
import { putOnboard } from '../backend/calls';
import type { ConsentResponse } from './types';

const REPEATS = 3;
const PAUSE = 2000;

/**
 * Tells the bank of approved accounts, with up to three retries that go on when the package is closed: a consent that
 * the bank never hears of leads to nothing. Resolves with whether the bank knows.
 */
export async function reportApproved(token: string, accounts: ConsentResponse[]): Promise<boolean> {
  for (let repeats = 0; ; repeats += 1) {
    const result = await putOnboard(token, accounts);
    if (result.success) return true;
    if (repeats === REPEATS) return false;
    await sleep(PAUSE);
  }
}
