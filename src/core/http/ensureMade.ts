import { classifyError } from './failure';

/**
 * Makes a change. If its answer is lost, checks whether the change was made instead of retrying blindly. A refusal is
 * checked too: the network may have sent the request twice, and the bank refused the duplicate. `isMade` reads whether
 * the change is there. Fails if it isn't, or if that can't be read.
 */
export async function ensureMade(change: () => Promise<unknown>, isMade: () => Promise<boolean>) {
  try {
    await change();
  } catch (error) {
    const wasSent = ['refused', 'unknown'].includes(classifyError(error));
    if (!wasSent || !(await isMade().catch(() => false))) throw error;
  }
}
