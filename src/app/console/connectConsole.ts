import { registerEventLog } from '#/core/analytics';
import { registerHttpHooks } from '#/core/http/hooks';
import { logAPIErrorResponseForOculon, logAPIResponseForOculon } from './apiLog';
import { getStoredEndpoints, replaceUrlKeysWithValues, setOculonEndpointsArray } from './endpoints';
import { logEventResponseForOculon } from './eventLog';

/** The console hears of every call and event, and may send a call elsewhere. */
export function connectConsole() {
  setOculonEndpointsArray(getStoredEndpoints());
  registerHttpHooks({
    rewritePath: replaceUrlKeysWithValues,
    logReply: logAPIResponseForOculon,
    logFailure: logAPIErrorResponseForOculon,
  });
  registerEventLog(logEventResponseForOculon);
}
