import { setCrashAttributes } from '#/core/analytics/crash';
import { updateMaliciousAppConsent } from '#/core/device/threats';
import { registerHttpCallbacks } from '#/core/http/callbacks';
import { sessionExpired, signedInElsewhere } from '#/core/session/session';
import { handleUnauthorised } from '#/core/session/tokenRefresh';
import { fetchAndCheckMaintenanceStatus, fetchFirebaseMessages } from './remoteMessages';

/** Connects the HTTP client with the modules that handle refused calls. They load on the first such call. */
export function connectHttp() {
  registerHttpCallbacks({
    unauthorised: failure => handleUnauthorised(failure),
    sessionExpired: () => sessionExpired(),
    signedInElsewhere: (token, message) => signedInElsewhere(token, message),
    maintenanceMessage: () => fetchAndCheckMaintenanceStatus(),
    prmMessage: () => fetchFirebaseMessages(),
    userLoaded(userId) {
      setCrashAttributes(userId);
      updateMaliciousAppConsent(userId);
    },
  });
}
