import { StackActions } from '@react-navigation/native';
import { ENTRANCES } from './navigateToLanding';
import { getRootState, goHome, navigationRef } from './navigation';
import type { RouteName } from './routes';

/** The route that a journey was begun from. */
function routeBeneath(name: RouteName): string | undefined {
  const routes = getRootState()?.routes ?? [];
  return routes[routes.findLastIndex(route => route.name === name) - 1]?.name;
}

/** Ends a journey: leads back to where the customer began it, which is as they left it. */
export function leaveJourney(name: RouteName) {
  const state = getRootState();
  const beneath = routeBeneath(name);
  if (!state || !beneath || ENTRANCES.includes(beneath)) return goHome();
  const place = state.routes.findLastIndex(route => route.name === name);
  navigationRef.dispatch({ ...StackActions.pop(state.routes.length - place), target: state.key });
}
