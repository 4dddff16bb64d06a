import type { SocketReply } from '../socket/messages';
import type { ConsentResponse } from './types';

/** The status of a consent after an answer. Without an answer it is pending, not refused. */
export function consentStatusOf(reply?: SocketReply): ConsentResponse['status'] {
  if (!reply) return 'PENDING';
  return reply.payload.status === 'SUCCESS' ? 'SUCCESS' : 'FAILURE';
}
