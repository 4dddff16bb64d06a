import { addDeviceSwitches } from '#/platform/plenviaDevice';

let offset = 0;

/** The app's one clock, in milliseconds. */
export const now = () => Date.now() + offset;

/** A monotonic clock, to measure how long something took. Nobody can set it, but it may stop while the phone sleeps. */
export const monotonicNow = () => performance.now() + offset;

interface Timer {
  due: number;
  fire: () => void;
  id: ReturnType<typeof setTimeout>;
}

const timers = new Set<Timer>();

/** `setTimeout` by the app's clock. Returns a function that cancels it. */
export function after(milliseconds: number, run: () => void): () => void {
  const fire = () => {
    timers.delete(timer);
    run();
  };
  const timer: Timer = { due: now() + milliseconds, fire, id: setTimeout(fire, milliseconds) };
  timers.add(timer);
  return () => {
    clearTimeout(timer.id);
    timers.delete(timer);
  };
}

export const sleep = (milliseconds: number) =>
  new Promise<void>(resolve => void after(milliseconds, resolve));

/**
 * A result, or undefined if it takes too long. For optional data: a service that doesn't respond mustn't keep the
 * customer waiting until the request times out, which takes a minute.
 */
export const withTimeout = <T>(result: Promise<T>, timeout = 10_000): Promise<T | undefined> =>
  Promise.race([result, sleep(timeout).then(() => undefined)]);

/** Moves the app's clock ahead, for tests. Timers that have become due run at once. */
export function advanceClock(milliseconds: number) {
  offset += milliseconds;
  for (const timer of [...timers]) {
    if (timer.due > now()) continue;
    clearTimeout(timer.id);
    timer.fire();
  }
}

addDeviceSwitches({ advanceClock });
