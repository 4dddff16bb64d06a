import { classifyError } from './failure';

/**
 * Makes a change, and verifies it when its answer is lost, in place of a blind retry. A refusal is verified too: the
 * network may have sent the request twice, and the bank refused the duplicate. `isMade` reads whether the change is
 * there. Fails when it isn't, or when nobody can tell.
 */
export async function ensureMade(change: () => Promise<unknown>, isMade: () => Promise<boolean>) {
  try {
    await change();
  } catch (error) {
    const wasSent = ['refused', 'unknown'].includes(classifyError(error));
    if (!wasSent || !(await isMade().catch(() => false))) throw error;
  }
}
