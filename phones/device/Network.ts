/*
 * Carries the app's HTTP requests and socket messages to the bank over real connections, and
 * reports the results as native events. The real traffic starts at once, while a task on the
 * simulated clock waits for it, so an answer arrives at a predictable simulated time however long
 * the bank really takes. An entry in the map of requests means that the app still wants the
 * answer. Cookies from HTTP replies are kept here and go out with later requests, and on iPhones
 * with new sockets.
 */
import { type ClientRequest, request } from 'node:http';
import { setTimeout as realTime } from 'node:timers/promises';
import { WebSocket } from 'ws';
import type { Clock } from './Clock';

interface PhoneRequest {
  method: string;
  url: string;
  headers: [name: string, value: string][];
  data?: { string?: string };
  responseType: string;
  /** In milliseconds. 0 is none. */
  timeout: number;
  withCredentials: boolean;
}

type Emit = (event: string, body: unknown) => void;

/** In milliseconds. */
const LATENCY = 50;

/** Connects the phone to the sandbox bank, which also plays all other hosts. */
export class Network {
  isOnline = true;
  /** How long the bank takes to answer, by a part of the URL. */
  readonly delays = new Map<string, number>();
  private lastId = 0;
  /** Those that the phone is still waiting for. Offline, they aren't sent. */
  private readonly requests = new Map<number, ClientRequest | undefined>();
  private readonly sockets = new Map<number, WebSocket>();
  /** What waits for an answer to a message through a socket. */
  private readonly unanswered: (() => void)[] = [];
  private readonly cookies = new Map<string, string>();

  constructor(
    private readonly clock: Clock,
    private readonly bank: string,
    private readonly isIPhone: boolean,
    private readonly emit: Emit,
  ) {}

  /** The bank serves https://www.veltrabank.example/terms at /pages/www.veltrabank.example/terms. */
  urlAt = (url: string) =>
    url
      .replace(/^https?:\/\/localhost(:\d+)?/, this.bank)
      .replace(/^https:\/\/(?=[\w.-]+\.example)/, `${this.bank}/pages/`);
  /**
   * Undoes only the mapping of public pages. An address that came from localhost keeps the bank's
   * host.
   */
  publicUrlOf = (url: string) => url.replace(`${this.bank}/pages/`, 'https://');

  get state() {
    return {
      type: this.isOnline ? 'WIFI' : 'NONE',
      isConnected: this.isOnline,
      isInternetReachable: this.isOnline,
    };
  }

  send(phoneRequest: PhoneRequest, id = ++this.lastId) {
    const { url, responseType, timeout } = phoneRequest;
    // Must come before the fetch, which runs synchronously up to storing its request under the
    // same id. Afterwards, this would overwrite that request and an abort couldn't destroy it.
    this.requests.set(id, undefined);
    // The task below handles a failure only when its time comes. The empty catch keeps an earlier
    // rejection from counting as unhandled.
    const answer = this.fetch(phoneRequest, id);
    // Time stands still until the bank has answered.
    answer.catch(() => {});
    const delay = [...this.delays].find(([part]) => url.includes(part))?.[1] ?? LATENCY;
    // With a delay of 3000 and a timeout of 1000, the task is due after 1000 and reports a
    // timeout, even if the bank has answered.
    const isLate = timeout > 0 && delay > timeout;
    this.clock.schedule(
      async () => {
        // A failed request becomes status 0 with the error as its body, whose text then goes to
        // the app.
        const { status, headers, body } = await answer.catch(error => ({
          status: 0,
          headers: {},
          body: error,
        }));
        // The app has aborted the request.
        if (!this.requests.delete(id)) return;
        if (isLate || !status) return this.emit('didCompleteNetworkResponse', [id, String(body), isLate]);
        this.emit('didReceiveNetworkResponse', [id, status, headers, url]);
        const text = body.toString(responseType === 'base64' ? 'base64' : 'utf8');
        // An iPhone doesn't mention an empty body.
        if (text || !this.isIPhone) this.emit('didReceiveNetworkData', [id, text]);
        this.emit('didCompleteNetworkResponse', [id, null, false]);
      },
      isLate ? timeout : delay,
    );
    return id;
  }

  private async fetch({ method, url, headers, data, withCredentials }: PhoneRequest, id: number) {
    const cookie = withCredentials && this.cookies.size ? { cookie: this.cookieHeader } : {};
    // As the method is async, this rejects the answer instead of throwing in the caller. The app
    // learns of it after the usual delay.
    if (!this.isOnline) throw new Error('Offline');
    return new Promise<{ status: number; headers: Record<string, string>; body: Buffer }>(
      (resolve, reject) => {
        const sent = request(this.urlAt(url), {
          method,
          headers: { ...Object.fromEntries(headers), ...cookie },
        });
        this.requests.set(id, sent);
        sent.on('error', reject).on('response', async reply => {
          const body = Buffer.concat(await reply.toArray());
          // Keeps the name and value and drops attributes such as the path or expiry. A later
          // cookie of the same name replaces the earlier one.
          for (const line of reply.headers['set-cookie'] ?? []) {
            const [name, value] = line.split(';')[0].split('=');
            this.cookies.set(name, value);
          }
          const all = Object.entries(reply.headers).map(([name, value]) => [name, String(value)]);
          resolve({ status: reply.statusCode!, headers: Object.fromEntries(all), body });
        });
        sent.end(data?.string);
      },
    );
  }

  /**
   * Removing the entry is what silences the waiting task: it finds nothing to delete and emits no
   * event.
   */
  abort(id: number) {
    this.requests.get(id)?.destroy();
    this.requests.delete(id);
  }

  clearCookies() {
    const hadSome = this.cookies.size > 0;
    this.cookies.clear();
    return hadSome;
  }

  private get cookieHeader() {
    return [...this.cookies].map(([name, value]) => `${name}=${value}`).join('; ');
  }

  openSocket(url: string, headers: Record<string, string> = {}, id: number) {
    const cookie = this.isIPhone && this.cookies.size ? { cookie: this.cookieHeader } : {};
    const socket = new WebSocket(this.urlAt(url.replace(/^ws/, 'http')).replace(/^http/, 'ws'), {
      headers: { ...headers, ...cookie },
    });
    this.sockets.set(id, socket);
    socket
      .on('open', () => this.emit('websocketOpen', { id, protocol: '' }))
      .on('message', data => {
        this.emit('websocketMessage', { id, type: 'text', data: String(data) });
        // Releases the longest waiting message, whichever socket it was sent through, as all
        // sockets share this queue.
        this.unanswered.shift()?.();
      })
      .on('close', (code, reason) => {
        this.emit('websocketClosed', { id, code, reason: String(reason) });
        // No answer will come after this, so the clock needn't wait for one.
        for (const end of this.unanswered.splice(0)) end();
      })
      .on('error', ({ message }) => this.emit('websocketFailed', { id, message }));
    // A close counts as well, or a refused connection would stop the clock for good.
    const opened = new Promise(resolve => socket.once('open', resolve).once('close', resolve));
    this.clock.schedule(() => opened, LATENCY);
  }

  /** Each message gets one answer. Time stands still until then, but not for long: the bank may not answer. */
  sendToSocket(text: string, id: number) {
    const socket = this.sockets.get(id)!;
    socket.send(text);
    const answer = new Promise<void>(resolve => this.unanswered.push(resolve));
    this.clock.schedule(() => Promise.race([answer, realTime(1000)]), LATENCY);
  }

  closeSocket = (id: number) => this.sockets.get(id)?.close();

  /**
   * Destroys what is still open without a closing handshake.
   */
  close() {
    for (const sent of this.requests.values()) sent?.destroy();
    for (const socket of this.sockets.values()) socket.terminate();
  }
}
