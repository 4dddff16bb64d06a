import { useEffect } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';
import { now } from '#/core/clock';
import { defaultInActiveTime } from '#/core/constants';
import { countTouch } from '#/core/session/inactivity';
import { lockSession } from '#/core/session/state';
import { onAppState } from '#/platform/appState';

async function lockAfterAbsence() {
  const leftAt = await cacheService.get<string>(localAuthKeys.backgroundTimestamp);
  if (!leftAt || now() - Number(leftAt) <= defaultInActiveTime) return;
  await cacheService.set(localAuthKeys.backgroundTimestamp, null);
  await lockSession();
}

/** Asks for the MPIN again when the app was left alone, or in the background, for too long. */
export function useLock() {
  useEffect(() => {
    countTouch();
    return onAppState(state => {
      if (state === 'background') cacheService.set(localAuthKeys.backgroundTimestamp, String(now()));
      if (state === 'active') lockAfterAbsence();
    });
  }, []);
}
