import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { navigate } from '#/core/navigation';
import { sessionState, useSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import type { OrderResultParams } from './orderTypes';

/** Says what became of an order. When the app has locked meanwhile, its customer hears of it after the MPIN. */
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

export const showResult = (userId: number | undefined, params: OrderResultParams) =>
  tellCustomer(userId, () => navigate('otp_confirmation', { params }));
