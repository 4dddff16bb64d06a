import { StackActions } from '@react-navigation/native';
import { ENTRY_ROUTES } from './navigateToLanding';
import { getRootState, goHome, navigationRef } from './navigation';
import type { RouteName } from './routes';

/** Ends a journey: returns to the screen where the customer started it, which is as they left it. */
export function leaveJourney(name: RouteName) {
  const state = getRootState();
  if (!state) return goHome();
  const index = state.routes.findLastIndex(route => route.name === name);
  const beneath = state.routes[index - 1]?.name;
  if (!beneath || ENTRY_ROUTES.includes(beneath)) return goHome();
  navigationRef.dispatch({ ...StackActions.pop(state.routes.length - index), target: state.key });
}
