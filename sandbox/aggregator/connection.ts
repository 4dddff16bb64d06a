import { bank, serviceState } from '../bank.ts';
import { masked } from '../traffic.ts';
import { answers, type Session } from './answers.ts';

/** A fault for the next `times` messages of a name. */
export interface SocketFault {
  name: string;
  times: number;
  /** The answer has this status, and the request isn't carried out. */
  status?: string;
  /** Other fields of that answer. */
  payload?: object;
  /** The request is carried out, but its answer is lost. */
  isLost?: boolean;
  /** Delays the answer. Answers to later messages may overtake it. */
  delayMs?: number;
  /** The answer waits for this, instead of a fixed time. */
  until?: Promise<void>;
  isTwice?: boolean;
  /** Closes the connection instead of answering. */
  closes?: boolean;
}

export interface Peer {
  send: (frame: string) => void;
  close: () => void;
}

const peers = new Set<Peer>();
const socketFaults = () => serviceState<SocketFault[]>('socketFaults', 'all', () => []);
const cookies = () => serviceState<Set<string>>('aggregatorCookies', 'all', () => new Set());

export const socketFault = (name: string, more: Partial<SocketFault> = {}) =>
  void socketFaults().push({ name, times: 1, ...more });

/** Holds back the answer to the next message of a name, until the returned function is called. */
export function holdSocket(name: string, more: Partial<SocketFault> = {}) {
  let release = () => {};
  const until = new Promise<void>(resolve => {
    release = resolve;
  });
  socketFault(name, { ...more, until });
  return release;
}

export function closeSockets() {
  for (const peer of peers) peer.close();
}

/** The two cookies of a session, as `Set-Cookie` headers. */
export function issueCookies(): string[] {
  const id = `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`;
  cookies().add(id);
  return [`PSESSID=${id}; Path=/consentapi`, 'PSTKYSRVR=node-1; Path=/consentapi'];
}

const URN = /^urn:pellar:in:app:req\.(.+)\.01$/;

/** Connects a socket. Returns the handler for its messages, or undefined if the cookies are missing or wrong. */
export function connect(cookie: string, peer: Peer) {
  const id = /PSESSID=([^;,\s]+)/.exec(cookie)?.[1] ?? '';
  if (!cookies().has(id)) return undefined;
  const session: Session = { sid: '' };
  peers.add(peer);

  function handleMessage(frame: string) {
    const { header, payload } = JSON.parse(frame);
    const name = URN.exec(header.type)?.[1] ?? '';
    const answer = answers[name];
    const { sid, ...headerFields } = header;
    const call = {
      method: 'SOCKET',
      path: `/consentapi/${name}`,
      query: '',
      body: masked(payload),
      status: 0,
    };
    bank.calls.push(call);
    if (!answer) return;
    const fault = socketFaults().find(one => one.name === name && one.times > 0);
    if (fault) fault.times -= 1;
    if (fault?.closes) return peer.close();
    const isSignedOut = !name.startsWith('loginOtp') && (!session.mobile || sid !== session.sid);
    const replyPayload = fault?.status
      ? { status: fault.status, ...fault.payload }
      : isSignedOut
        ? { status: 'FAILURE', message: 'Sign in first' }
        : answer(payload, session);
    if (fault?.isLost) return;
    const reply = JSON.stringify({
      header: { ...headerFields, sid: session.sid, type: header.type.replace(':req.', ':res.') },
      payload: { message: '', ...replyPayload },
    });
    const send = () => {
      for (const one of fault?.isTwice ? [reply, reply] : [reply]) if (peers.has(peer)) peer.send(one);
    };
    if (fault?.delayMs) setTimeout(send, fault.delayMs);
    else Promise.resolve(fault?.until).then(send);
  }

  return { handleMessage, end: () => void peers.delete(peer) };
}
