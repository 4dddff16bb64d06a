import { addDeviceSwitches } from '#/platform/plenviaDevice';

let lead = 0;

/** The app's one clock, in milliseconds. */
export const now = () => Date.now() + lead;

/** Lets time pass without waiting for it. */
export function advanceClock(milliseconds: number) {
  lead += milliseconds;
}

addDeviceSwitches({ advanceClock });
