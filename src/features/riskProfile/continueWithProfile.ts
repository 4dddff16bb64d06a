import { leaveJourney } from '#/core/navigation/leaveJourney';
import { replace } from '#/core/navigation/navigation';
import type { ScreenParams } from '#/core/navigation/routes';

/** The way on once a profile is saved, however the customer has found it. */
export function continueWithProfile({
  previousPageRedirect: next,
}: ScreenParams<'risk_profile', 'select_risk_profile'>) {
  if (next) replace(next.header, { screen: next.screen });
  else leaveJourney('risk_profile');
}
