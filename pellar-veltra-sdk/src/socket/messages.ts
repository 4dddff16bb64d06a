import { randomUUID } from 'expo-crypto';
import { now } from '#/core/clock';
import { type Infer, looseObject, object, required, string } from '#/core/schema';
import { Urns } from './urns';

export const getUniqueId = () => randomUUID();

export const getCurrentTimestamp = () => new Date(now()).toISOString();

/** The type of a message: "urn:pellar:in:app:req.loginOtp.01", or with `isReply` that of its answer. */
export const getUrn = (name?: string, isReply = false) =>
  name ? `${Urns.baseUrl}:${isReply ? Urns.res : Urns.req}.${name}.${Urns.version}` : '';

export const getSocketHeader = (name: string, sessionId = '') => ({
  mid: getUniqueId(),
  ts: getCurrentTimestamp(),
  dup: false,
  sid: sessionId,
  type: getUrn(name),
});

export interface SocketMessage<Payload extends object = object> {
  header: ReturnType<typeof getSocketHeader>;
  payload: Payload;
}

/** What the aggregator sends. Each screen parses the payload of its own answers. */
export const SocketReply = object({
  header: required(looseObject({ type: required(string), mid: string, sid: string })),
  payload: required(looseObject({ status: string, message: string })),
});
export type SocketReply = Infer<typeof SocketReply>;
