/**
 * The types of the app's map: every route, the screens inside it, and their parameters. The map itself uses types of
 * all journeys, so it lives in a layer above them, in `src/app/routeMap.ts`, and registers here.
 */

/** An entry of the map: a route, or a screen inside it. Its parameters exist for the compiler only. */
export interface MapEntry<Params = object> {
  params?: Params;
}

/** A route with its own screens. The first one opens unless another is asked for. */
export interface RouteWithScreens<Screens, Params = object> extends MapEntry<Params> {
  screens: Screens;
}

export const screen = <Params = object>(): MapEntry<Params> => ({});

export const screens = <Screens extends Record<string, MapEntry>, Params = object>(
  nested: Screens,
  _route?: MapEntry<Params>,
): RouteWithScreens<Screens, Params> => ({ screens: nested });

/** Filled in by the map: `interface Register { map: typeof routeMap }`. */
// biome-ignore lint/suspicious/noEmptyInterface: The map adds itself.
export interface Register {}

type RouteMap = Register extends { map: infer Routes } ? Routes : never;

export type RouteName = keyof RouteMap & string;

type ScreensOf<Route extends RouteName> =
  RouteMap[Route] extends RouteWithScreens<infer Screens> ? Screens : unknown;

export type ScreenName<Route extends RouteName> = keyof ScreensOf<Route> & string;

type ParamsOf<Entry> = Entry extends { params?: infer Params } ? Params : never;

export type ScreenParams<Route extends RouteName, Screen extends ScreenName<Route>> = ParamsOf<
  ScreensOf<Route>[Screen]
>;

/** `params` may be left out only if none of them is required. */
type ParamsProp<Params> = object extends Params ? { params?: Params } : { params: Params };

type Nested<Route extends RouteName> = {
  [Screen in ScreenName<Route>]: { screen: Screen } & ParamsProp<ScreenParams<Route, Screen>>;
}[ScreenName<Route>];

/** What a route is opened with: its own parameters, and for a route with screens the one that it opens at. */
export type RouteParams<Route extends RouteName> = [ScreenName<Route>] extends [never]
  ? ParamsOf<RouteMap[Route]>
  : ParamsOf<RouteMap[Route]> & (Nested<Route> | { screen?: undefined });

/** A route with its parameters, as `navigate` takes it. It can also be stored and opened later. */
export type Destination = {
  [Route in RouteName]: object extends RouteParams<Route>
    ? [route: Route, params?: RouteParams<Route>]
    : [route: Route, params: RouteParams<Route>];
}[RouteName];
