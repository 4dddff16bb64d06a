import { Api } from '#/core/http/Api';
import { parseResponse } from '#/core/http/parseResponse';
import { withTokenRefresh } from '#/core/http/withTokenRefresh';
import { object, string } from '#/core/schema';

/** The URL of one of the broking arm's pages. Undefined if the bank can't provide it. */
export async function getZtrRedirection(tag: string): Promise<string | undefined> {
  try {
    return parseResponse(
      await withTokenRefresh(() => Api.get(`UserManagement/ztr/${tag}`)),
      object({ redirectUrl: string }),
    ).redirectUrl;
  } catch {
    return undefined;
  }
}
