/*
 * Tests how answers are matched to requests, with a fake socket and a clock that is moved by hand.
 * `open` connects the shared manager and returns a function that delivers an answer. The pending
 * requests are shared by all tests, so each test has to end its own.
 */
import '#/testing/bank';
import { advanceClock } from '#/core/clock';
import { getSocketHeader, getUrn } from './messages';
import { mayStillAnswer, onReply, sendRequest } from './sendRequest';
import { webSocketManager } from './WebSocketManager';

interface Line {
  readyState: number;
  onmessage: ((event: { data: string }) => void) | null;
}

/** Opens a connection on which the test plays the aggregator. */
function open() {
  const line: Line & Record<string, unknown> = { readyState: 1, onmessage: null, send() {}, close() {} };
  // A function that returns an object gives that object when called with `new`, so the test holds
  // the socket itself. An arrow function couldn't be constructed.
  globalThis.WebSocket = function Socket() {
    return line;
  } as unknown as typeof WebSocket;
  webSocketManager.connect('wss://aggregator', '');
  // The manager first looks at the socket after 500 ms. Until then `sendRequest` resolves with
  // undefined.
  advanceClock(500);
  return (name: string, mid: string, status = 'SUCCESS') =>
    line.onmessage?.({
      data: JSON.stringify({ header: { type: getUrn(name, true), mid }, payload: { status } }),
    });
}

const message = (name: string) => ({ header: getSocketHeader(name, 'S'), payload: {} });

/** The status of the answer, or "waiting" while there is none. */
async function stateOf(answer: ReturnType<typeof sendRequest>) {
  // An answer that has already come wins the race, because "waiting" takes more microtasks to
  // resolve.
  await Promise.resolve();
  return Promise.race([
    answer.then(reply => reply?.payload.status ?? 'nothing'),
    Promise.resolve().then(() => Promise.resolve('waiting')),
  ]);
}

afterEach(() => {
  // Ends requests without an answer. They would take the next test's.
  advanceClock(30_000);
  webSocketManager.disconnect();
});

test.each([
  ['its own answer', 'discover', 'own', 'SUCCESS'],
  ['an answer that doesn’t name its request', 'discover', 'stranger', 'SUCCESS'],
  ['the answer to another request', 'discover', 'earlier', 'waiting'],
  ['another kind of answer', 'linking', 'own', 'waiting'],
  ['an answer to one of many that names another request', 'discoverAsync', 'stranger', 'waiting'],
])('a request and %s', async (_, name, mid, state) => {
  const answer = open();
  const earlier = message('discover');
  const request = message(name === 'discoverAsync' ? name : 'discover');
  // Times out at the next tick, but its id stays known. An answer with that id is therefore not
  // given to the second request, whereas one with the unknown id "stranger" is.
  void sendRequest(earlier, ['discover'], { timeout: 0 });
  advanceClock(1);
  const reply = sendRequest(request, [name === 'discoverAsync' ? name : 'discover']);
  // "own" and "earlier" stand for real ids; another word is sent as it is.
  answer(name, { own: request.header.mid, earlier: earlier.header.mid }[mid] ?? mid);
  expect(await stateOf(reply)).toBe(state);
});

test('a request times out, but its late answer still reaches listeners', async () => {
  const answer = open();
  const request = message('accountConsentRequest');
  const reply = sendRequest(request, ['accountConsentRequest']);
  advanceClock(30_000);
  expect(await reply).toBeUndefined();
  const late: unknown[] = [];
  onReply(({ header }) => late.push(header.mid));
  answer('accountConsentRequest', request.header.mid);
  expect(late).toEqual([request.header.mid]);
  expect(mayStillAnswer('accountConsentRequest')).toBe(true);
  // A new connection replaces the socket on which the answer was owed.
  open();
  expect(mayStillAnswer('accountConsentRequest')).toBe(false);
});

test('without a connection nothing is sent', async () => {
  expect(await sendRequest(message('discover'), ['discover'])).toBeUndefined();
});
