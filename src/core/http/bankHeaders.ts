import { selectedBaseUrl } from '#/platform/build';
import { cacheService, localAuthKeys } from '../cache';
import { text } from '../records';

export const leadsToBank = (address: string) => address.startsWith(`${selectedBaseUrl}/`);

/** For calls that don't go through `Api`. The bank's token is for the bank alone: nobody else gets it. */
export async function bankHeaders(address: string): Promise<{ authorization?: string }> {
  const token = leadsToBank(address) && (await cacheService.get(localAuthKeys.token, text));
  return token ? { authorization: token } : {};
}
