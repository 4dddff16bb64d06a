import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';

/** The address of one of the broking arm's pages; undefined when the bank can't give it. */
export async function getZtrRedirection(tag: string): Promise<string | undefined> {
  try {
    return bodyOf(await Api.get<{ redirectUrl?: string }>(`UserManagement/ztr/${tag}`)).redirectUrl;
  } catch {
    return undefined;
  }
}
