import { registerEventLog } from '#/core/analytics/analytics';
import { registerHttpCallbacks } from '#/core/http/callbacks';
import { logAPIErrorResponseForOculon, logAPIResponseForOculon } from './apiLog/apiLog';
import { getStoredEndpoints, replaceUrlKeysWithValues, setOculonEndpointsArray } from './endpoints';
import { logEventResponseForOculon } from './eventLog';

/** Connects the console to the app. It receives every call and event, and may redirect calls. */
export function connectConsole() {
  setOculonEndpointsArray(getStoredEndpoints());
  registerHttpCallbacks({
    rewritePath: replaceUrlKeysWithValues,
    logReply: logAPIResponseForOculon,
    logFailure: logAPIErrorResponseForOculon,
  });
  registerEventLog(logEventResponseForOculon);
}
