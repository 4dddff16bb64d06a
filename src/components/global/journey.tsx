import { useRoute } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, Suspense, useEffect, useState } from 'react';
import { after } from '#/core/clock';
import { useOnNavigationFocus } from '#/core/navigation';
import type { RouteName, ScreenName } from '#/core/routes';
import { PageLoader } from './notices/PageLoader';
import { TapShield } from './TapShield';
import { colors } from './theme/colors';

/** How screens stand in a stack, the app's own and each journey's. */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'fade',
  // What shows until a screen's code has come.
  contentStyle: { backgroundColor: colors.mainBackground },
};

/** A phone has every screen's code at hand; a browser on a slow line may have to wait for it. */
function LateLoader() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => after(500, () => setIsLate(true)), []);
  return isLate && <PageLoader newLoader={false} />;
}

/** A screen's place in a stack, the app's own and each journey's. `loading` stands in while its code comes. */
export const ScreenPlace = ({
  loading = <LateLoader />,
  children,
}: {
  loading?: ReactNode;
  children: ReactNode;
}) => (
  <Suspense fallback={loading}>
    {children}
    <ArrivalShield />
  </Suspense>
);

/** A screen takes no tap in the moment in which it comes to the front. */
function ArrivalShield() {
  const [visits, setVisits] = useState(0);
  useOnNavigationFocus(() => setVisits(before => before + 1));
  return <TapShield key={visits} />;
}

const Stack = createNativeStackNavigator();

/**
 * The navigator of a route that has screens of its own, the first one first:
 *
 *     export const GoalPlanning = journey<'goal_planning'>({
 *       goal_plan: fetched(async () => (await import('./GoalPlan')).GoalPlan),
 *       …
 *     });
 *
 * What the route itself is opened with reaches each screen that isn't given parameters. `loading` stands in while a
 * screen's code comes. `swipesBack`: an iPhone's swipe leads back, but for a screen that sets `gestureEnabled` to false.
 */
export const journey =
  <Route extends RouteName>(screens: Record<ScreenName<Route>, ComponentType>, options: Options = {}) =>
  () => <Screens screens={screens} {...options} />;

interface Options {
  loading?: ReactNode;
  swipesBack?: boolean;
}

function Screens({
  screens,
  loading,
  swipesBack = false,
}: Options & { screens: Record<string, ComponentType> }) {
  const { screen, params, pop, initial, state, ...own } = (useRoute().params ?? {}) as Record<string, object>;
  return (
    <Stack.Navigator
      screenOptions={{ ...stackOptions, gestureEnabled: swipesBack }}
      screenLayout={({ children }) => <ScreenPlace loading={loading}>{children}</ScreenPlace>}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} initialParams={own} />
      ))}
    </Stack.Navigator>
  );
}
