import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { boolean, type Id, object } from '#/core/schema';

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
    const reply = await customerApi.post(path, vote);
    return parseResponse(reply, object({ success: boolean })).success === true;
  } catch {
    return false;
  }
}
