import { useRoute } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, Suspense } from 'react';
import type { RouteName, ScreenName } from '#/core/routes';
import { colors } from './theme/colors';

/** How screens stand in a stack, the app's own and each journey's. */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'fade',
  // What shows until a screen's code has come.
  contentStyle: { backgroundColor: colors.mainBackground },
};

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
 * screen's code comes.
 */
export const journey =
  <Route extends RouteName>(screens: Record<ScreenName<Route>, ComponentType>, loading?: ReactNode) =>
  () => <Screens screens={screens} loading={loading} />;

function Screens({ screens, loading }: { screens: Record<string, ComponentType>; loading?: ReactNode }) {
  const { screen, params, pop, initial, state, ...own } = (useRoute().params ?? {}) as Record<string, object>;
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      screenLayout={({ children }) => <Suspense fallback={loading}>{children}</Suspense>}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} initialParams={own} />
      ))}
    </Stack.Navigator>
  );
}
