import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';

/** Runs something once after a moment. Gives what calls it off, for a screen that closes in the meantime. */
export const globalTimeDelay = (action?: () => void, delay = GLOBAL_TIMEOUT) =>
  after(delay, () => action?.());

/** Opens a sheet after another has closed. */
export const modalVisibleTimeDelay = (action?: () => void) => globalTimeDelay(action);
