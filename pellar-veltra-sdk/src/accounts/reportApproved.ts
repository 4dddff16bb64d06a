import { pause } from '#/core/clock';
import { putOnboard } from '../backend/calls';
import { refreshToken } from '../session/tokenRefresh';
import type { ConsentResponse } from './types';

const REPEATS = 3;
const PAUSE = 2000;

/**
 * Tells the bank of approved accounts, and doesn't give up easily: without the report a consent that was given never leads
 * to anything. It goes on when the package is closed. Resolves with whether the bank knows.
 */
export async function reportApproved(
  token: string,
  accounts: ConsentResponse[],
  onRenewed: (token: string) => void,
): Promise<boolean> {
  let valid = token;
  for (let repeats = 0; ; repeats += 1) {
    const result = await putOnboard(valid, accounts);
    if (result.success) return true;
    if (repeats === REPEATS) return false;
    const renewed = result.httpStatus === 401 ? await refreshToken() : undefined;
    if (renewed) onRenewed(renewed);
    else await pause(PAUSE);
    valid = renewed ?? valid;
  }
}
