import { isConnected, onNetworkChange } from '#/platform/network';
import { setInternetUnavailable } from '../store/app';
import { dispatch, getState } from '../store/state';

interface NetworkState {
  isConnected?: boolean;
  isInternetReachable?: boolean;
}

function note(state: NetworkState) {
  const isUnavailable = !state.isConnected && !state.isInternetReachable;
  if (isUnavailable !== getState().app.internetUnavailable) dispatch(setInternetUnavailable(isUnavailable));
}

/** Keeps the store informed whether the phone is connected. Gives what ends it. */
export function followNetwork() {
  let isFollowed = true;
  isConnected().then(
    // A phone that doesn't know is taken to be online.
    (now = true) => isFollowed && note({ isConnected: now }),
    () => {},
  );
  const subscription = onNetworkChange(note);
  return () => {
    isFollowed = false;
    subscription.remove();
  };
}
