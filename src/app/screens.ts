import type { ComponentType } from 'react';
import { lazyComponent } from '#/components/global/lazyComponent';
import type { RouteName } from '#/core/navigation/routes';
import { InitialScreen } from './launch/InitialScreen';
import type { InitialRoute } from './lazyScreens';
import { ROUTE_NAMES } from './routeMap';
import { Signin } from './signIn/Signin';

const load = async (name: Exclude<RouteName, InitialRoute>) =>
  (await import('./lazyScreens')).loadScreen[name]();

/** Preloads the tabs, so that they are ready when the MPIN has been typed. */
export const preloadLanding = () => void load('landing');

const initial: Record<InitialRoute, ComponentType> = { splash: InitialScreen, signInMpin: Signin };
const isInitial = (name: RouteName): name is InitialRoute => name in initial;

/** The screen of every root route. Its code loads when it is first opened. */
export const screens = Object.fromEntries(
  ROUTE_NAMES.map(name => [name, isInitial(name) ? initial[name] : lazyComponent(() => load(name))]),
) as Record<RouteName, ComponentType>;
