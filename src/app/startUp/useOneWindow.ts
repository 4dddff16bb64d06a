import { useEffect, useState } from 'react';
import { onAppState } from '#/platform/appState';
import { restartApp } from '#/platform/restart';

let hasWindow = false;

/**
 * False in a window that Android has built anew, after its letters, display size or language have changed, while the app's
 * code ran on. Its sizes are those of the old window, and the phone may be in other hands: the app starts anew, which ends
 * at the MPIN.
 */
export function useOneWindow() {
  const [isFirst] = useState(() => !hasWindow);
  useEffect(() => {
    hasWindow = true;
    if (isFirst) return;
    restartApp();
    // The phone restarts no app that isn't in front yet.
    return onAppState(state => {
      if (state === 'active') restartApp();
    });
  }, [isFirst]);
  return isFirst;
}
