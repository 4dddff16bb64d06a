import type { ComponentType } from 'react';
import { lazyComponent } from '#/components/global/lazyComponent';
import type { RouteName } from '#/core/navigation/routes';
import { InitialScreen } from './launch/InitialScreen';
import type { FirstRoute } from './lazyScreens';
import { ROUTE_NAMES } from './routeMap';
import { Signin } from './signIn/Signin';

const load = async (name: Exclude<RouteName, FirstRoute>) =>
  (await import('./lazyScreens')).loadScreen[name]();

/** Preloads the tabs, so that they are ready when the MPIN has been typed. */
export const preloadLanding = () => void load('landing');

const first: Record<FirstRoute, ComponentType> = { splash: InitialScreen, signInMpin: Signin };
const isFirst = (name: RouteName): name is FirstRoute => name in first;

/** The screen of every root route. Its code loads when it is first opened. */
export const screens = Object.fromEntries(
  ROUTE_NAMES.map(name => [name, isFirst(name) ? first[name] : lazyComponent(() => load(name))]),
) as Record<RouteName, ComponentType>;
