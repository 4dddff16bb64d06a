import { randomUUID } from 'expo-crypto';
import { now } from '#/core/clock';
import { needed, openRecord, type Read, record, text } from '#/core/records';
import { Urns } from './urns';

export const getUniqueId = () => randomUUID();

export const getCurrentTimestamp = () => new Date(now()).toISOString();

/** The type of a message: "urn:pellar:in:app:req.loginOtp.01", with `res` that of its answer. */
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

/** What the aggregator sends. Each screen reads the payload of its own answers. */
export const SocketReply = record({
  header: needed(openRecord({ type: needed(text), mid: text, sid: text })),
  payload: needed(openRecord({ status: text, message: text })),
});
export type SocketReply = Read<typeof SocketReply>;
