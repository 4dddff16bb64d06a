import { after } from '../clock';
import { GLOBAL_TIMEOUT } from '../constants';
import { useStore } from '../store';
import { showErrorToast } from '../toasts';
import { sessionState, useSessionState } from './state';

/** Says what became of something. When the app has locked meanwhile, its customer hears of it after the MPIN. */
export function tellCustomer(userId: number | undefined, tell: () => void) {
  const tellOwner = () => {
    if (useStore.getState().user?.id === userId) tell();
  };
  if (sessionState() !== 'locked') return tellOwner();
  const stop = useSessionState.subscribe(({ state }) => {
    if (state === 'locked') return;
    stop();
    // The way in ends on a screen of its own.
    if (state === 'signedIn') after(GLOBAL_TIMEOUT, tellOwner);
  });
}

/** Says why something failed, as `tellCustomer` does. */
export const tellFailure = (userId: number | undefined, failure: unknown) =>
  tellCustomer(userId, () => showErrorToast(failure));
