import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type EffectCallback, useCallback } from 'react';
import type { RouteName, RouteParams, ScreenName, ScreenParams, Stop } from './routes';

/** The app's one navigation container. Empty until the root stack has mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

let mayOpen = (_name?: RouteName) => true;

/** The session decides what may open: while the app is locked, nothing does but the way back in. */
export function guardNavigation(guard: (name?: RouteName) => boolean) {
  mayOpen = guard;
}

/** A request that comes before the container is ready, or that the session refuses, is dropped. */
const isOpenTo = (name?: RouteName) => navigationRef.isReady() && mayOpen(name);

/**
 * Goes to a route; one that is already in the stack is returned to and gets the new parameters. The same holds for
 * the `screen` that they name inside it.
 */
export function navigate(...[name, params]: Stop) {
  if (!isOpenTo(name)) return;
  const pop = true;
  const isNested = params && 'screen' in params && params.screen;
  navigationRef.dispatch(CommonActions.navigate(name, isNested ? { ...params, pop } : params, { pop }));
}

/** Adds a new screen, even when the route is already there. */
export function push(...[name, params]: Stop) {
  if (isOpenTo(name)) navigationRef.dispatch(StackActions.push(name, params));
}

export function replace(...[name, params]: Stop) {
  if (isOpenTo(name)) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Ends what the customer is doing at the home tab. There is one set of tabs: a second would load everything again. */
export function goHome() {
  const home = ['landing', { screen: 'home' }] as const;
  const isBeneath = getRootState()?.routes.some(({ name }) => name === 'landing');
  if (isBeneath) navigate(...home);
  else replace(...home);
}

export function pop(count?: number) {
  if (isOpenTo()) navigationRef.dispatch(StackActions.pop(count || 1));
}

/** Leaves this one route in the stack. */
export function reset(...[name, params]: Stop) {
  if (isOpenTo(name)) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }
}

/** As `reset`, and the route's own navigator starts at `childName`. */
export function navigateDispatch<Route extends RouteName, Screen extends ScreenName<Route>>(
  name: Route,
  childName?: Screen,
  params?: ScreenParams<Route, Screen>,
) {
  const state = childName ? { index: 0, routes: [{ name: childName, params }] } : undefined;
  if (navigationRef.current && mayOpen(name)) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, state } as { name: string }] }));
  }
}

/** Takes a journey that has ended out from beneath the screen in front: `navigate` must not lead back into it. */
export function forget(name: RouteName) {
  const state = navigationRef.current?.getRootState();
  if (!state?.routes.slice(0, -1).some(route => route.name === name)) return;
  const routes = state.routes.filter((route, index) => route.name !== name || index === state.index);
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}

export function goBack() {
  if (mayOpen() && navigationRef.current?.canGoBack()) navigationRef.goBack();
}

export function goBack2() {
  goBack();
  goBack();
}

/** The name of the screen in front, nested navigators included. */
export const getCurrentRoute = () => navigationRef.current?.getCurrentRoute()?.name;

export const onNavStateChange = getCurrentRoute;

export const getNavigationState = () => navigationRef.current?.getState();

export const getRootState = () => navigationRef.current?.getRootState();

export const useNavigationType = () => useNavigation();

/** What the screen was opened with: `useParams<'fund_details'>()`, `useParams<'goal_planning', 'create_goal'>()`. */
export function useParams<Route extends RouteName, Screen extends ScreenName<Route> = never>() {
  return (useRoute().params ?? {}) as [Screen] extends [never]
    ? RouteParams<Route>
    : ScreenParams<Route, Screen>;
}

/**
 * Runs an effect each time that the screen comes to the front, the first time included, and while it is there, when one
 * of the values changes. It stays the one of that draw: screens rely on it running once per visit, not per redraw.
 */
export function useOnNavigationFocus(effect: EffectCallback, ...values: unknown[]) {
  'use no memo'; // The React Compiler wants the list of values written out.
  // biome-ignore lint/correctness/useExhaustiveDependencies: Whoever calls it says when it runs again.
  useFocusEffect(useCallback(effect, values));
}
