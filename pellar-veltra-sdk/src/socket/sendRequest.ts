import { after } from '#/core/clock';
import { Config } from '../settings/config';
import { getUrn, type SocketMessage, type SocketReply } from './messages';
import { Urns } from './urns';
import { webSocketManager } from './WebSocketManager';

interface PendingRequest {
  mid: string;
  /** The types of answers that it accepts. */
  types: string[];
  answer: (reply: SocketReply) => void;
}

interface Options {
  /** The timeout, in milliseconds. */
  timeout?: number;
  /** Cancels the request when the customer leaves its screen. The promise then never settles. */
  signal?: AbortSignal;
}

/** Many of these run in parallel, so an answer to one only counts if it names its request. */
const NAMED_TYPES = [Urns.discoverAsync, Urns.accountConsentRequest].map(name => getUrn(name, true));

let pendingRequests: PendingRequest[] = [];
const sentIds = new Set<string>();
/** The types of answers that never arrived, each with the connection on which it was requested. */
const unanswered = new Map<string, WebSocket | null>();
/** Each listener with the connection to which it listens. */
const listeners = new Map<(reply: SocketReply) => void, WebSocket | null>();

/** The request that a reply belongs to. The aggregator doesn't always name it. */
function requestFor({ header: { mid = '', type } }: SocketReply) {
  const candidates = pendingRequests.filter(({ types }) => types.includes(type));
  const mustMatch = sentIds.has(mid) || NAMED_TYPES.includes(type);
  return mustMatch ? candidates.find(request => request.mid === mid) : candidates[0];
}

function handleReply(reply: SocketReply) {
  requestFor(reply)?.answer(reply);
  for (const [listener, socket] of listeners) {
    if (socket === webSocketManager.socket) listener(reply);
    else listeners.delete(listener);
  }
}

/**
 * Request and response over the socket: sends a message, and resolves with its answer, which is of one of the kinds in
 * `replyNames`. Resolves with undefined after the timeout, or if there is no connection.
 */
export function sendRequest(
  message: SocketMessage,
  replyNames: string[],
  { timeout = Config.replyTimeout, signal }: Options = {},
): Promise<SocketReply | undefined> {
  const { isConnected, socket } = webSocketManager;
  if (!isConnected) return Promise.resolve(undefined);
  return new Promise(resolve => {
    const cleanUp = () => {
      cancelTimeout();
      signal?.removeEventListener('abort', abandon);
      pendingRequests = pendingRequests.filter(one => one !== request);
    };
    const answer = (reply: SocketReply) => {
      cleanUp();
      resolve(reply);
    };
    const abandon = () => {
      cleanUp();
      for (const type of request.types) unanswered.set(type, socket);
    };
    const { mid } = message.header;
    const request: PendingRequest = { mid, types: replyNames.map(name => getUrn(name, true)), answer };
    const cancelTimeout = after(timeout, () => {
      abandon();
      resolve(undefined);
    });
    signal?.addEventListener('abort', abandon);
    pendingRequests.push(request);
    sentIds.add(mid);
    webSocketManager.onSubscribe(handleReply);
    webSocketManager.sendMessage(message);
  });
}

/**
 * Whether a late answer of this kind may still arrive, to a request that has timed out or was cancelled. Such an answer
 * doesn't always name its request.
 */
export const mayStillAnswer = (name: string) =>
  unanswered.get(getUrn(name, true)) === webSocketManager.socket;

/** Listens to every answer on this connection, even to late ones. */
export function onReply(listener: (reply: SocketReply) => void) {
  listeners.set(listener, webSocketManager.socket);
  webSocketManager.onSubscribe(handleReply);
}
