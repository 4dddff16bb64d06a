import type { SocketReply } from '../socket/messages';
import type { ConsentResponse } from './types';

/** What an answer makes of a consent. Without one nobody knows yet: that is no refusal. */
export function statusOf(reply?: SocketReply): ConsentResponse['status'] {
  if (!reply) return 'PENDING';
  return reply.payload.status === 'SUCCESS' ? 'SUCCESS' : 'FAILURE';
}
