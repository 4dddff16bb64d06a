import { selectedBaseUrl } from '#/platform/build';
import { currentToken } from '../session/tokens';

export const isBankUrl = (url: string) => url.startsWith(`${selectedBaseUrl}/`);

/** The headers of a call to this URL. Only the bank gets the bank's token. */
export async function bankHeaders(url: string): Promise<{ authorization?: string }> {
  const token = isBankUrl(url) && (await currentToken());
  return token ? { authorization: token } : {};
}
