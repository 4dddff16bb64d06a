import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';

/** A `setTimeout` with the app's usual delay. Returns a function that cancels it, for a screen that closes early. */
export const globalTimeDelay = (action?: () => void, delay = GLOBAL_TIMEOUT) =>
  after(delay, () => action?.());

/** Opens a sheet after another one has closed. */
export const modalVisibleTimeDelay = (action?: () => void) => globalTimeDelay(action);
