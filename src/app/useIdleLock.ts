import { useEffect } from 'react';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after, monotonicNow, now } from '#/core/clock';
import { queryClient, refetchStaleQueries } from '#/core/query/queryClient';
import { skipRetryDelays } from '#/core/query/useDataLoadRetryToast';
import { string } from '#/core/schema';
import { isIdle, resetIdleTimer } from '#/core/session/inactivity';
import { lockSession, sessionState, useSessionState } from '#/core/session/state';
import { deferMessages, showDeferredMessages } from '#/core/session/tellCustomer';
import { currentAccountId } from '#/core/user/account';
import { onAppState } from '#/platform/appState';

/** When the app went to the background, by the monotonic clock. Undefined until it first does in this run. */
let leftAt: number | undefined;

function handleBackground() {
  deferMessages();
  leftAt = monotonicNow();
  cacheService.set(localAuthKeys.backgroundTimestamp, String(now()));
}

/** Locks the app if it was in the background for too long. Without a timestamp, it wasn't there at all. */
async function lockOrResume(timestamp?: string | null) {
  // A phone may end the app in the background. The next run finds the timestamp, and must not lock after the sign-in.
  if (!timestamp || leftAt === undefined) return;
  const away = now() - Number(timestamp);
  if (away < 0 || isIdle(Math.max(away, monotonicNow() - leftAt))) {
    await lockSession();
    // A guest's page stays open, maybe since yesterday. The links to its articles may have expired.
    if (sessionState() === 'guest') refetchStaleQueries();
    return;
  }
  // A return counts as activity. Otherwise the idle timer might run out while the customer reads what came meanwhile.
  resetIdleTimer();
  // A customer without enough money for an order may have transferred some in another app.
  const queryKey = [REPORTING_KEYS.bankBalance(currentAccountId())];
  queryClient.refetchQueries({ queryKey, type: 'active' }, { cancelRefetch: false });
  skipRetryDelays();
}

/** Runs when the app comes to the foreground. */
async function handleReturn() {
  const previousLeftAt = leftAt;
  const timestamp = await cacheService.get(localAuthKeys.backgroundTimestamp, string);
  const isStillInFront = () => leftAt === previousLeftAt;
  // A busy phone may report a return only together with the next time that the customer leaves.
  if (!isStillInFront()) return;
  // An iPhone also reports "active" after a look at its notifications. Then the app wasn't away, and there is no
  // timestamp.
  await cacheService.set(localAuthKeys.backgroundTimestamp, null);
  // If the customer has left again, that event may still be in the queue. It is handled before any timer fires.
  await lockOrResume(timestamp).finally(() => after(0, () => isStillInFront() && showDeferredMessages()));
}

/**
 * The idle lock (idle timeout, auto-lock): asks for the MPIN again when the app was unused, or in the background, for
 * too long.
 */
export function useIdleLock() {
  useEffect(
    () =>
      useSessionState.subscribe(({ state }) => {
        if (state !== 'signedIn') return;
        // A sign-in counts as activity: the customer may not have touched the screen for a while.
        resetIdleTimer();
        // The bank has just responded, so reads that failed before may work now, such as those of its tables.
        skipRetryDelays();
      }),
    [],
  );
  useEffect(
    () =>
      onAppState(state => {
        if (state === 'background') handleBackground();
        if (state === 'active') handleReturn();
      }),
    [],
  );
}
