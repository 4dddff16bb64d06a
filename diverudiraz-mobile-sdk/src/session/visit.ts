import { after } from '#/core/clock';

/** One use of the passbook, from opening to closing it. */
export interface Visit {
  /** The token refresh that is under way. All calls that need one share it. */
  pendingRefresh?: Promise<boolean | undefined>;
}

let activeVisit: Visit | undefined;
const endListeners = new Set<() => void>();

/** Undefined while the passbook is closed. */
export const currentVisit = () => activeVisit;

export function beginVisit() {
  endVisit();
  activeVisit = {};
}

/** Ends the visit. From then on, its timers and late replies do nothing. */
export function endVisit() {
  activeVisit = undefined;
  for (const listener of [...endListeners]) listener();
  endListeners.clear();
}

/**
 * Prevents races between visits: once the visit that made a request is over, the promise never settles, and the code
 * that awaits it never continues.
 */
export async function duringVisit<Value>(answer: Promise<Value>): Promise<Value> {
  const visit = activeVisit;
  const value = await answer;
  return visit === activeVisit ? value : new Promise(() => {});
}

/** Runs a function when the visit ends. Returns a function that cancels this. */
export function onVisitEnd(listener: () => void) {
  endListeners.add(listener);
  return () => void endListeners.delete(listener);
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
