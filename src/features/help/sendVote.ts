import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { flag, type Id, record } from '#/core/records';

/** Tells the bank whether an answer was helpful. True once the bank has accepted it. */
export async function sendVote(unique_id: Id, hasHelped: boolean): Promise<boolean> {
  const vote = {
    unique_id,
    increment_like: hasHelped,
    increment_dislike: !hasHelped,
    decrement_like: false,
    decrement_dislike: false,
  };
  try {
    const path = `UserManagement/chat/${API_ENDPOINTS.userFeedback}`;
    const reply = await onceRenewed(() => Api.post(path, vote));
    return bodyOf(reply, record({ success: flag })).success === true;
  } catch {
    return false;
  }
}
