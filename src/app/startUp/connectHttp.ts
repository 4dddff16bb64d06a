import { setCrashAttributes } from '#/core/crash';
import { registerHttpHooks } from '#/core/http/hooks';
import { handleUnauthorised } from '#/core/session/renewal';
import { sessionExpired, signedInElsewhere } from '#/core/session/session';
import { updateMaliciousAppConsent } from '#/core/threats';
import { fetchAndCheckMaintenanceStatus, fetchFirebaseMessages } from './remoteMessages';

/** Tells the HTTP client whom a refused call concerns. The modules load when such a call first comes. */
export function connectHttp() {
  registerHttpHooks({
    unauthorised: failure => handleUnauthorised(failure),
    sessionExpired: () => sessionExpired(),
    signedInElsewhere: (token, message) => signedInElsewhere(token, message),
    maintenanceMessage: () => fetchAndCheckMaintenanceStatus(),
    prmMessage: () => fetchFirebaseMessages(),
    userArrived(userId) {
      setCrashAttributes(userId);
      updateMaliciousAppConsent(userId);
    },
  });
}
