import type { SocketReply } from '../socket/messages';
import type { ConsentResponse } from './types';

/** The status of a consent. Until an answer approves or refuses it, it is pending. */
export function consentStatusOf(reply?: SocketReply): ConsentResponse['status'] {
  const status = reply?.payload.status;
  return status === 'SUCCESS' || status === 'FAILURE' ? status : 'PENDING';
}
