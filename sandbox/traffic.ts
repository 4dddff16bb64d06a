import { isDeepStrictEqual } from 'node:util';
import type { Context, Next } from 'hono';
import { bank, type Fault } from './bank.ts';

const SECRET = /token|mpin|otp|pan|signature|password/i;

/** Masks secrets for the list of calls. */
export function masked(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(masked);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [key, SECRET.test(key) && member ? '***' : masked(member)]),
  );
}

/** Adds a fault: the next call to a path, or the next `times`, gets this reply. Status 0 drops the connection. */
export const fault = (path: string, status?: number, more: Partial<Fault> = {}) =>
  void bank.faults.push({ times: 1, delayMs: 0, path, status, ...more });

/** Holds back the answer to the next call to a path, until the returned function is called. */
export function hold(path: string, status?: number, more: Partial<Fault> = {}) {
  let release = () => {};
  const until = new Promise<void>(resolve => {
    release = resolve;
  });
  fault(path, status, { ...more, until });
  return release;
}

export const endFaults = () => {
  bank.faults = [];
};

export const callsTo = (path: string) => bank.calls.filter(call => call.path.includes(path));

/** Whether the latest call repeats the one before it: browsers send a call again when the connection breaks. */
export function isRepeatedCall() {
  const [earlier, call] = bank.calls.slice(-2).map(({ path, body }) => ({ path, body }));
  return isDeepStrictEqual(earlier, call);
}

function replyOf(c: Context, { body = {}, headers }: Fault, status: number) {
  if (status) return c.json(body, status as 200, headers);
  c.env.outgoing.destroy();
  return new Response(null);
}

/** Answers a call, and applies the fault for its path, if there is one. Returns the status. */
async function answerCall(c: Context, next: Next) {
  const fault = bank.faults.find(({ path, times }) => times > 0 && c.req.path.includes(path));
  if (fault) {
    fault.times -= 1;
    await fault.until;
    if (fault.delayMs) await new Promise(resolve => setTimeout(resolve, fault.delayMs));
    if (fault.status !== undefined) {
      if (fault.isDone) await next();
      c.res = undefined;
      c.res = replyOf(c, fault, fault.status);
      return fault.status;
    }
  }
  await next();
  return c.res.status;
}

/** Applies faults to requests outside of the API too, such as pages and forms. */
export async function faults(c: Context, next: Next) {
  await answerCall(c, next);
}

/** Middleware that logs every call, and applies faults. */
export async function traffic(c: Context, next: Next) {
  const call = {
    method: c.req.method,
    path: c.req.path,
    query: new URL(c.req.url).search,
    body: masked(
      await c.req.raw
        .clone()
        .json()
        .catch(() => null),
    ),
    status: 0,
  };
  if (c.req.method !== 'OPTIONS') bank.calls.push(call);
  call.status = await answerCall(c, next);
}
