import { after } from '#/core/clock';

/** One use of the passbook, from opening to closing it. */
export interface Visit {
  number: number;
  /** The token refresh that is under way. All calls that need one share it. */
  pendingRefresh?: Promise<boolean | undefined>;
}

let opened = 0;
let current: Visit | undefined;
const endings = new Set<() => void>();

/** Undefined while the passbook is closed. */
export const currentVisit = () => current;

export function beginVisit() {
  endVisit();
  opened += 1;
  current = { number: opened };
}

/** Ends the visit. From then on, its timers and late replies do nothing. */
export function endVisit() {
  current = undefined;
  for (const end of [...endings]) end();
  endings.clear();
}

/**
 * Prevents races between visits: once the visit that made a request is over, the promise never settles, and the code
 * that awaits it never continues.
 */
export async function duringVisit<Value>(answer: Promise<Value>): Promise<Value> {
  const asked = current;
  const value = await answer;
  return asked === current ? value : new Promise(() => {});
}

/** Runs a function when the visit ends. Returns a function that cancels this. */
export function onVisitEnd(end: () => void) {
  endings.add(end);
  return () => void endings.delete(end);
}

/** Like the clock's `after`, but cancelled when the visit ends. */
export function afterInVisit(milliseconds: number, run: () => void) {
  const cancel = after(milliseconds, () => {
    unregister();
    run();
  });
  const unregister = onVisitEnd(cancel);
  return () => {
    unregister();
    cancel();
  };
}
