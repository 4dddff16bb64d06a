import { addDeviceSwitches } from './plenviaDevice';

type UpdateOutcome = 'notNeeded' | 'offered' | 'failed';

const outcomes: UpdateOutcome[] = [];

// What the next offers lead to.
addDeviceSwitches({ storeUpdate: (...next: UpdateOutcome[]) => void outcomes.push(...next) });

/** A page has no store: it is the latest version, unless it plays an older one. */
export const offerUpdate = async () => outcomes.shift() ?? 'notNeeded';
