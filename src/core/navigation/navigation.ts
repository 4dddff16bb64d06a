import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type EffectCallback, useCallback } from 'react';
import type { Destination, RouteName, RouteParams, ScreenName, ScreenParams } from './routes';

/** The app's one navigation container. Empty until the root stack has mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

let mayOpen = (_name?: RouteName) => true;

/** Lets the session decide what may open. While the app is locked, only the MPIN screen may. */
export function guardNavigation(guard: (name?: RouteName) => boolean) {
  mayOpen = guard;
}

/** Ignores navigation before the container is ready, and whatever the session refuses. */
const canNavigateTo = (name?: RouteName) => navigationRef.isReady() && mayOpen(name);

/**
 * Leads back to a route, or opens it. If it is in the stack already, this returns to it with the new parameters, and
 * closes everything above it. The same holds for a `screen` that the parameters name inside it. For a step forward, use
 * `pushOnce`.
 */
export function navigate(...[name, params]: Destination) {
  if (!canNavigateTo(name)) return;
  const pop = true;
  const isNested = params && 'screen' in params && params.screen;
  navigationRef.dispatch(CommonActions.navigate(name, isNested ? { ...params, pop } : params, { pop }));
}

/** Adds a new screen, even if the route is already in the stack. */
export function push(...[name, params]: Destination) {
  if (canNavigateTo(name)) navigationRef.dispatch(StackActions.push(name, params));
}

/**
 * A step forward: opens a page from which Back leads here again. An older page of the same kind may still be open below,
 * for example because a link has led here from there, and stays as it is. Unlike with `push`, the second press of a
 * double tap adds no second screen. If the route itself is in front, this adds only the `screen` that the parameters name
 * inside it.
 */
export function pushOnce(...[name, params]: Destination) {
  if (canNavigateTo(name)) navigationRef.dispatch(CommonActions.navigate(name, params));
}

export function replace(...[name, params]: Destination) {
  if (canNavigateTo(name)) navigationRef.dispatch(StackActions.replace(name, params));
}

/**
 * Ends what the customer is doing, and shows the home tab. It reuses the existing tabs, since a second set would load
 * everything again.
 */
export function goHome() {
  const home = ['landing', { screen: 'home' }] as const;
  const isInStack = getRootState()?.routes.some(({ name }) => name === 'landing');
  if (isInStack) navigate(...home);
  else replace(...home);
}

export function pop(count?: number) {
  if (canNavigateTo()) navigationRef.dispatch(StackActions.pop(count || 1));
}

/** Replaces the whole stack with this one route. */
export function reset(...[name, params]: Destination) {
  if (canNavigateTo(name)) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }
}

/** `reset`, with `childName` as the first screen inside the route. */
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

/**
 * Removes a journey that has ended from the stack below the current screen, so that neither Back nor `navigate` returns
 * to it.
 */
export const removeFromStack = (...names: RouteName[]) =>
  removePages(({ name }) => (names as string[]).includes(name));

/** The same for single pages, for example by their parameters. */
export function removePages(isOver: (route: { name: string; params?: object }) => boolean) {
  const state = navigationRef.current?.getRootState();
  if (!state) return;
  const routes = state.routes.filter((route, index) => index === state.index || !isOver(route));
  if (routes.length === state.routes.length) return;
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}

export function goBack() {
  if (mayOpen() && navigationRef.current?.canGoBack()) navigationRef.goBack();
}

/** The name of the innermost screen in front. */
export const getCurrentRoute = () => navigationRef.current?.getCurrentRoute()?.name;

/** The names of the screen in front and of those around it, the innermost last. */
function screensInFront(
  state: NavigationState | PartialState<NavigationState> | undefined = getRootState(),
): string[] {
  const route = state?.routes.at(state.index ?? -1);
  return route ? [route.name, ...(route.state ? screensInFront(route.state) : [])] : [];
}

/**
 * Guards against a race: the customer may go elsewhere while the bank answers. Remembers the current screen. The
 * returned function tells whether it is still in front. The tabs count as the same screen before and after they have
 * loaded.
 */
export function sameScreenCheck() {
  const screen = screensInFront().at(-1);
  return () => !screen || screensInFront().includes(screen);
}

export const getRootState = () => navigationRef.current?.getRootState();

export const useNavigationType = () => useNavigation();

/** The current screen's parameters: `useParams<'fund_details'>()`, `useParams<'goal_planning', 'create_goal'>()`. */
export function useParams<Route extends RouteName, Screen extends ScreenName<Route> = never>() {
  return (useRoute().params ?? {}) as [Screen] extends [never]
    ? RouteParams<Route>
    : ScreenParams<Route, Screen>;
}

/**
 * Runs an effect each time the screen comes to the front, including the first time. While it is in front, the effect
 * runs again when one of `values` changes, but not on every render.
 */
export function useOnNavigationFocus(effect: EffectCallback, ...values: unknown[]) {
  'use no memo'; // The React Compiler refuses a dependency list that isn't written out.
  // biome-ignore lint/correctness/useExhaustiveDependencies: The caller says when it runs again.
  useFocusEffect(useCallback(effect, values));
}
