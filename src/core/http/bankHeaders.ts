import { selectedBaseUrl } from '#/platform/build';
import { currentToken } from '../session/tokens';

export const isBankUrl = (address: string) => address.startsWith(`${selectedBaseUrl}/`);

/** The headers of a call to this URL. Only the bank gets the bank's token. */
export async function bankHeaders(address: string): Promise<{ authorization?: string }> {
  const token = isBankUrl(address) && (await currentToken());
  return token ? { authorization: token } : {};
}
