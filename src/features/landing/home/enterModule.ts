import { useStore } from '#/core/store';

/** Notes for analytics which journey the customer has just entered. */
export const enterModule = (module: string) =>
  useStore.getState().setCurrentModule({ module, pagename: 'PAGE', channel: 'CHANNEL' });
