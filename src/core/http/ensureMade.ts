import { failureOf } from './failure';

/**
 * Makes a change whose traces can be read. Its answer may get lost, or refuse what the network has sent twice: then
 * `isMade` looks whether the change was made all the same. Fails when it wasn't, or nobody can tell.
 */
export async function ensureMade(change: () => Promise<unknown>, isMade: () => Promise<boolean>) {
  try {
    await change();
  } catch (error) {
    const wasSent = ['refused', 'unknown'].includes(failureOf(error));
    if (!wasSent || !(await isMade().catch(() => false))) throw error;
  }
}
