import { addDeviceSwitches } from '#/platform/plenviaDevice';

let lead = 0;

/** The app's one clock, in milliseconds. */
export const now = () => Date.now() + lead;

/** For how long something took: nobody can set this clock, but it may stand still while the phone sleeps. */
export const steadyNow = () => performance.now() + lead;

interface Alarm {
  due: number;
  ring: () => void;
  timer: ReturnType<typeof setTimeout>;
}

const alarms = new Set<Alarm>();

/** Runs something once, so many milliseconds from now by the app's clock. Gives what calls it off. */
export function after(milliseconds: number, run: () => void): () => void {
  const ring = () => {
    alarms.delete(alarm);
    run();
  };
  const alarm: Alarm = { due: now() + milliseconds, ring, timer: setTimeout(ring, milliseconds) };
  alarms.add(alarm);
  return () => {
    clearTimeout(alarm.timer);
    alarms.delete(alarm);
  };
}

export const pause = (milliseconds: number) =>
  new Promise<void>(resolve => void after(milliseconds, resolve));

/** Lets time pass without waiting for it. */
export function advanceClock(milliseconds: number) {
  lead += milliseconds;
  for (const alarm of [...alarms]) {
    if (alarm.due > now()) continue;
    clearTimeout(alarm.timer);
    alarm.ring();
  }
}

addDeviceSwitches({ advanceClock });
