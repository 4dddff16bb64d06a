import { pause } from '#/core/clock';
import { putOnboard } from '../backend/calls';
import type { ConsentResponse } from './types';

const REPEATS = 3;
const PAUSE = 2000;

/**
 * Tells the bank of approved accounts, and doesn't give up easily: without the report a consent that was given never leads
 * to anything. It goes on when the package is closed. Resolves with whether the bank knows.
 */
export async function reportApproved(token: string, accounts: ConsentResponse[]): Promise<boolean> {
  for (let repeats = 0; ; repeats += 1) {
    const result = await putOnboard(token, accounts);
    if (result.success) return true;
    if (repeats === REPEATS) return false;
    await pause(PAUSE);
  }
}
