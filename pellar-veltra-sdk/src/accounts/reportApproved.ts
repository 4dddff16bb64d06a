import { sleep } from '#/core/clock';
import { putOnboard } from '../backend/calls';
import type { ConsentResponse } from './types';

const MAX_RETRIES = 3;
const RETRY_DELAY = 2000;

/**
 * Reports approved accounts to the bank. Its up to three retries continue even after the package has closed: a consent
 * that is never reported has no effect. Resolves with whether the report has reached the bank.
 */
export async function reportApproved(token: string, accounts: ConsentResponse[]): Promise<boolean> {
  for (let retries = 0; ; retries += 1) {
    const result = await putOnboard(token, accounts);
    // The bank may also refuse the report in an answer with the status 200.
    if (result.success && !/"success"\s*:\s*false/.test(String(result.data))) return true;
    if (retries === MAX_RETRIES) return false;
    await sleep(RETRY_DELAY);
  }
}
