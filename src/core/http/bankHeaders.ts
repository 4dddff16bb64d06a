import { selectedBaseUrl } from '#/platform/build';
import { currentToken } from '../session/tokens';

export const leadsToBank = (address: string) => address.startsWith(`${selectedBaseUrl}/`);

/** For calls that don't go through `Api`. The bank's token is for the bank alone: nobody else gets it. */
export async function bankHeaders(address: string): Promise<{ authorization?: string }> {
  const token = leadsToBank(address) && (await currentToken());
  return token ? { authorization: token } : {};
}
