import { useStore } from '#/core/store';

/** Remembers the journey that the customer has just started, for analytics. */
export const enterModule = (module: string) =>
  useStore.getState().setCurrentModule({ module, pagename: 'PAGE', channel: 'CHANNEL' });
