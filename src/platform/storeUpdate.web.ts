import { addDeviceSwitches } from './plenviaDevice';

type UpdateOutcome = 'notNeeded' | 'offered' | 'failed';

const outcomes: UpdateOutcome[] = [];

// Sets the outcomes of the next offers.
addDeviceSwitches({ storeUpdate: (...next: UpdateOutcome[]) => void outcomes.push(...next) });

/** A page is always the latest version, unless a test says otherwise. */
export const offerUpdate = async () => outcomes.shift() ?? 'notNeeded';
