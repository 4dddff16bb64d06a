/*
 * Mounts two tabs with opposite status bar styles inside one stack screen, and checks that the
 * style of the tab in front reaches that screen at first and after a switch.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as build from '#/platform/build';
import { ScreenStatusBar } from './ScreenStatusBar';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Dark = () => <ScreenStatusBar barStyle="light-content" />;
const Bright = () => <ScreenStatusBar />;

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Dark" component={Dark} />
    <Tab.Screen name="Bright" component={Bright} />
  </Tab.Navigator>
);

/**
 * Searches the serialized tree, as the style is a prop there and not a visible text. Without a
 * match it gives undefined.
 */
const statusBarStyle = () => /"statusBarStyle":"(\w+)"/.exec(JSON.stringify(screen.toJSON()))?.[1];

test('on an iPhone, the stack’s screen gets the status bar style of the tab in front', async () => {
  // `ScreenStatusBar` sets options on the stack only if this is true.
  jest.replaceProperty(build, 'isIOS', true);
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(statusBarStyle()).toBe('light');
  await userEvent.press(screen.getByText('Bright'));
  await waitFor(() => expect(statusBarStyle()).toBe('dark'));
});
