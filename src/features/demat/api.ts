import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { record, text } from '#/core/records';

/** The address of one of the broking arm's pages; undefined when the bank can't give it. */
export async function getZtrRedirection(tag: string): Promise<string | undefined> {
  try {
    return bodyOf(
      await onceRenewed(() => Api.get(`UserManagement/ztr/${tag}`)),
      record({ redirectUrl: text }),
    ).redirectUrl;
  } catch {
    return undefined;
  }
}
