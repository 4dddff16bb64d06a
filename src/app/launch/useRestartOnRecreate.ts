import { useEffect, useState } from 'react';
import { onAppState } from '#/platform/appState';
import { restartApp } from '#/platform/restart';

let hasWindow = false;

/**
 * False when Android has rebuilt the app's window while its code kept running. That happens after a change of font
 * size, display size or language. The sizes are then out of date, and the phone may be in other hands, so the app
 * restarts and asks for the MPIN.
 */
export function useRestartOnRecreate() {
  const [isFirst] = useState(() => !hasWindow);
  useEffect(() => {
    hasWindow = true;
    if (isFirst) return;
    restartApp();
    // A phone doesn't restart an app that is still in the background.
    return onAppState(state => {
      if (state === 'active') restartApp();
    });
  }, [isFirst]);
  return isFirst;
}
