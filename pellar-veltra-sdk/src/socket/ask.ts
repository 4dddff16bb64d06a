import { after } from '#/core/clock';
import { Config } from '../settings/config';
import { getUrn, type SocketMessage, type SocketReply } from './messages';
import { Urns } from './urns';
import { webSocketManager } from './WebSocketManager';

interface Question {
  mid: string;
  /** The types of the answers that it takes. */
  types: string[];
  answer: (reply: SocketReply) => void;
}

interface Options {
  /** Milliseconds. */
  limit?: number;
  /** Ends the question with its screen: it is never answered then. */
  signal?: AbortSignal;
}

/** Many of these run at once: an answer that doesn't name its question can't be told apart. */
const NAMED = [Urns.discoverAsync, Urns.accountConsentRequest].map(name => getUrn(name, true));

let open: Question[] = [];
const asked = new Set<string>();
/** The types of the answers that never came, each with the connection on which it was asked for. */
const owed = new Map<string, WebSocket | null>();
const listeners = new Set<(reply: SocketReply) => void>();

/** The question that a reply answers. The aggregator doesn't always name it. */
const questionFor = ({ header: { mid = '', type } }: SocketReply) =>
  open.find(question => question.mid === mid && question.types.includes(type)) ??
  (asked.has(mid) || NAMED.includes(type) ? undefined : open.find(({ types }) => types.includes(type)));

function hear(reply: SocketReply) {
  questionFor(reply)?.answer(reply);
  for (const listener of [...listeners]) listener(reply);
}

/**
 * Asks the aggregator, and resolves with its answer: one of these kinds, and not the answer to another question. Without a
 * connection, or when none has come in time, with nothing.
 */
export function ask(
  message: SocketMessage,
  replyNames: string[],
  { limit = Config.replyLimit, signal }: Options = {},
): Promise<SocketReply | undefined> {
  const { isConnected, socket } = webSocketManager;
  if (!isConnected) return Promise.resolve(undefined);
  return new Promise(resolve => {
    const close = () => {
      stopWaiting();
      signal?.removeEventListener('abort', giveUp);
      open = open.filter(one => one !== question);
    };
    const answer = (reply: SocketReply) => {
      close();
      resolve(reply);
    };
    const giveUp = () => {
      close();
      for (const type of question.types) owed.set(type, socket);
    };
    const { mid } = message.header;
    const question: Question = { mid, types: replyNames.map(name => getUrn(name, true)), answer };
    const stopWaiting = after(limit, () => {
      giveUp();
      resolve(undefined);
    });
    signal?.addEventListener('abort', giveUp);
    open.push(question);
    asked.add(mid);
    webSocketManager.onSubscribe(hear);
    webSocketManager.sendMessage(message);
  });
}

/** Whether an answer of this kind may still come, for a question that was given up, and not say so. */
export const isOwed = (name: string) => owed.get(getUrn(name, true)) === webSocketManager.socket;

/** Hears every answer, also one that comes after its question was given up. Gives what ends it. */
export function onReply(listener: (reply: SocketReply) => void) {
  listeners.add(listener);
  webSocketManager.onSubscribe(hear);
  return () => void listeners.delete(listener);
}
