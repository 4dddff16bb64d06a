import { clearCookies } from '#/platform/aggregatorSocket';
import { publishExitEvent } from '../events/events';
import { LogoutBuilder } from '../socket/builders';
import { webSocketManager } from '../socket/WebSocketManager';
import type { SdkUser } from '../state/user';

/**
 * Ends the session at the aggregator, and tells the app that opened the package whether the customer has given consent.
 */
export function exitSdk(consentApproved: boolean, user?: SdkUser) {
  if (user?.id) webSocketManager.sendMessage(new LogoutBuilder(user).build());
  webSocketManager.disconnect();
  // Otherwise an iPhone would keep those of the session.
  clearCookies();
  publishExitEvent(consentApproved);
}
