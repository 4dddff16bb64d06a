import { SdkApiClient } from '../backend/client';
import { ok } from '../backend/result';
import { Urls } from '../settings/urls';
import { dispatch } from '../store/state';
import {
  ConsentStatusReply,
  setConsentStatus,
  setElapsedTime,
  setLongPollingReachExceed,
} from '../store/user';
import { afterInVisit } from './visit';

/** The time between an answer and the next poll, in milliseconds. */
const INTERVAL = 15_000;
const LAST_POLL = 3;

let currentRun = 0;
let cancel = () => {};

async function poll(count: number, run: number) {
  const reply = await SdkApiClient.get(Urls.getConsentStatus);
  if (run !== currentRun) return;
  if (ok(reply)) dispatch(setConsentStatus(ConsentStatusReply(reply)));
  dispatch(setElapsedTime(count));
  if (count < LAST_POLL) cancel = afterInVisit(INTERVAL, () => poll(count + 1, run));
  else dispatch(setLongPollingReachExceed(true));
}

/** Stops polling. The answer to a poll that is under way is ignored. */
export function stopLongPolling() {
  currentRun += 1;
  cancel();
}

/** Polls the status of the customer's consents four times, unless the caller stops it earlier. */
export function startLongPolling() {
  stopLongPolling();
  poll(0, currentRun);
}
