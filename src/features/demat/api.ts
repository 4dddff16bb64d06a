import { customerApi } from '#/core/http/customerApi';
import { parseResponse } from '#/core/http/parseResponse';
import { object, string } from '#/core/schema';

/** The URL of one of the broking arm's pages. Undefined if the bank can't provide it. */
export async function getZtrRedirection(tag: string): Promise<string | undefined> {
  try {
    const reply = await customerApi.get(`UserManagement/ztr/${tag}`);
    return parseResponse(reply, object({ redirectUrl: string })).redirectUrl;
  } catch {
    return undefined;
  }
}
