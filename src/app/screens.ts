import type { ComponentType } from 'react';
import { fetched } from '#/components/global/fetched';
import type { RouteName } from '#/core/routes';
import { ROUTE_NAMES } from './journeys';
import type { FirstRoute } from './laterScreens';
import { InitialScreen } from './launch/InitialScreen';
import { Signin } from './signIn/Signin';

const load = async (name: Exclude<RouteName, FirstRoute>) =>
  (await import('./laterScreens')).loadScreen[name]();

/** Preloads the tabs, so that they are ready when the MPIN has been typed. */
export const prepareLanding = () => void load('landing');

const first: Record<FirstRoute, ComponentType> = { splash: InitialScreen, signInMpin: Signin };
const isFirst = (name: RouteName): name is FirstRoute => name in first;

/** The screen of every root route. Its code loads when it is first opened. */
export const screens = Object.fromEntries(
  ROUTE_NAMES.map(name => [name, isFirst(name) ? first[name] : fetched(() => load(name))]),
) as Record<RouteName, ComponentType>;
