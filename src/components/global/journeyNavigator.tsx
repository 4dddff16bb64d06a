import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import type { RouteName, ScreenName } from '#/core/navigation/routes';
import { createStack } from '../stack/stack';
import { TapShield } from './TapShield';
import { colors } from './theme/colors';

/** The options of every stack, both the app's and those of journeys. */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  // On Android, both pages would be transparent during a fade. The window would show through, and dark headers flicker.
  animation: Platform.OS === 'android' ? 'none' : 'fade',
  // By default, an iPhone's fade takes half a second, and the way back into a journey takes two fades: the page that the
  // customer left there shows first, for example the list of funds before the cart.
  animationDuration: 150,
  // Shown until a screen's code has loaded.
  contentStyle: { backgroundColor: colors.mainBackground },
};

/** The layout around every screen in a stack. */
export const ScreenLayout = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <ArrivalShield />
  </>
);

/** Blocks touches on a screen for a moment when it comes to the front. */
function ArrivalShield() {
  const [focusCount, setFocusCount] = useState(0);
  useOnNavigationFocus(() => setFocusCount(before => before + 1));
  return <TapShield key={focusCount} />;
}

const Stack = createStack();

/**
 * The navigator of a route that has screens of its own, the first one first:
 *
 *     export const GoalPlanning = createJourneyNavigator<'goal_planning'>({
 *       goal_plan: lazyComponent(async () => (await import('./GoalPlan')).GoalPlan),
 *       …
 *     });
 *
 * Every screen also receives the parameters of the route itself. `swipesBack` lets an iPhone's swipe lead back, except
 * on screens that set `gestureEnabled` to false.
 */
export const createJourneyNavigator =
  <Route extends RouteName>(screens: Record<ScreenName<Route>, ComponentType>, options: Options = {}) =>
  () => <Screens screens={screens} {...options} />;

interface Options {
  swipesBack?: boolean;
}

function Screens({ screens, swipesBack = false }: Options & { screens: Record<string, ComponentType> }) {
  const { screen, params, pop, initial, state, ...routeParams } = (useRoute().params ?? {}) as Record<
    string,
    object
  >;
  return (
    <Stack.Navigator
      screenOptions={{ ...stackOptions, gestureEnabled: swipesBack }}
      screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} initialParams={routeParams} />
      ))}
    </Stack.Navigator>
  );
}
