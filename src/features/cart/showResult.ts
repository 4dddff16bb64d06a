import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { navigate } from '#/core/navigation';
import { sessionState, useSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import type { OrderResultParams } from './orderTypes';

/** Opens the result. An app that has locked meanwhile shows it to its customer after the MPIN. */
export function showResult(userId: number | undefined, params: OrderResultParams) {
  const show = () => {
    if (useStore.getState().user?.id === userId) navigate('otp_confirmation', { params });
  };
  if (sessionState() !== 'locked') return show();
  const stop = useSessionState.subscribe(({ state }) => {
    if (state === 'locked') return;
    stop();
    // The way in ends on a screen of its own.
    if (state === 'signedIn') after(GLOBAL_TIMEOUT, show);
  });
}
