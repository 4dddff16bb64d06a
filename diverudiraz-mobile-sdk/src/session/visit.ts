import { after } from '#/core/clock';

/** One stay in the passbook, from its opening to its closing. */
export interface Visit {
  number: number;
  /** The session's renewal, while one runs: all calls that need it share it. */
  renewal?: Promise<boolean | undefined>;
}

let opened = 0;
let current: Visit | undefined;
const endings = new Set<() => void>();

/** Nothing while the passbook is closed. */
export const currentVisit = () => current;

export function beginVisit() {
  endVisit();
  opened += 1;
  current = { number: opened };
}

/** Ends the visit. Its timers and late replies do nothing from then on. */
export function endVisit() {
  current = undefined;
  for (const end of [...endings]) end();
  endings.clear();
}

/**
 * Against races between visits: if the visit that asked is over, the promise never settles, and the code that awaits it
 * never goes on.
 */
export async function duringVisit<Value>(answer: Promise<Value>): Promise<Value> {
  const asked = current;
  const value = await answer;
  return asked === current ? value : new Promise(() => {});
}

/** Runs something when the visit ends. Gives what calls that off. */
export function atVisitEnd(end: () => void) {
  endings.add(end);
  return () => void endings.delete(end);
}

/** As the clock's `after`, but only while this visit lasts. */
export function afterInVisit(milliseconds: number, run: () => void) {
  const cancel = after(milliseconds, () => {
    forget();
    run();
  });
  const forget = atVisitEnd(cancel);
  return () => {
    forget();
    cancel();
  };
}
