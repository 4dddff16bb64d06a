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

/** Between an answer and the next question. */
const INTERVAL = 15_000;
const LAST = 3;

let run = 0;
let callOff = () => {};

async function poll(count: number, own: number) {
  const reply = await SdkApiClient.get(Urls.getConsentStatus);
  if (own !== run) return;
  if (ok(reply)) dispatch(setConsentStatus(ConsentStatusReply(reply)));
  dispatch(setElapsedTime(count));
  if (count < LAST) callOff = afterInVisit(INTERVAL, () => poll(count + 1, own));
  else dispatch(setLongPollingReachExceed(true));
}

/** Ends the polls for good: one that is under way changes nothing any more. */
export function stopLongPolling() {
  run += 1;
  callOff();
}

/** Asks four times how the customer's consents stand. Whoever began it ends it when it has seen enough. */
export function startLongPolling() {
  stopLongPolling();
  poll(0, run);
}
