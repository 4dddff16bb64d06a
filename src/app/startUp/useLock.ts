import { useEffect, useRef } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after, now } from '#/core/clock';
import { defaultInActiveTime } from '#/core/constants';
import { lockSession } from '#/core/session/state';
import { onAppState } from '#/platform/appState';

/**
 * Asks for the MPIN again when the app was left alone, or in the background, for too long. The time it went to
 * the background is kept, so that a killed app can't be used to win time. Gives what counts a touch.
 */
export function useLock() {
  const callOff = useRef<() => void>(undefined);
  const restart = () => {
    callOff.current?.();
    callOff.current = after(defaultInActiveTime, lockSession);
  };
  useEffect(() => {
    restart();
    const stop = onAppState(async state => {
      if (state === 'background') cacheService.set(localAuthKeys.backgroundTimestamp, String(now()));
      if (state !== 'active') return;
      const leftAt = await cacheService.get<string>(localAuthKeys.backgroundTimestamp);
      if (!leftAt || now() - Number(leftAt) <= defaultInActiveTime) return;
      cacheService.set(localAuthKeys.backgroundTimestamp, null);
      lockSession();
    });
    return () => {
      stop();
      callOff.current?.();
    };
  }, []);
  return () => {
    restart();
    return false;
  };
}
