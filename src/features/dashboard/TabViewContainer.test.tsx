import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { FlatList, Platform, StatusBar, StyleSheet, Text } from 'react-native';
import { colors } from '#/components/global/theme/colors';
import { useStore } from '#/core/store';
import { TabViewContainer } from './TabViewContainer';

jest.mock('./overview/OverView', () => ({ OverView: () => null }));
jest.mock('./tabs/GoalsTab', () => ({ GoalsTab: () => null }));
jest.mock('./tabs/HoldingsTab', () => ({ HoldingsTab: () => null }));
jest.mock('./tabs/AnalyticsTab', () => ({ AnalyticsTab: () => null }));

// As on phones: Jest's own version has no native animations.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);
jest.mock('react-native/Libraries/Animated/NativeAnimatedModule', () => ({
  __esModule: true,
  default: new Proxy({}, { get: () => () => {} }),
}));

// Timers move the marker in the tab bar.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const openDashboard = (stickyTop = 0) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="dashboard_home">
          {() => <TabViewContainer header={<Text>Header</Text>} darkHeight={300} stickyTop={stickyTop} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

/** The list that scrolls all of it. */
function findList() {
  let list = screen.getByText('Header').parent!;
  while (!list.props.onScroll) list = list.parent!;
  return list;
}
const scrollTo = (y: number) => {
  const [contentSize, layoutMeasurement] = [2000, 800].map(height => ({ width: 400, height }));
  return fireEvent.scroll(findList(), {
    nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement },
  });
};

test('other screens can open a tab, and the store holds the current one', async () => {
  useStore.setState({ tabInitialValue: 2, currentBottomTabIndex: 1 });
  await openDashboard();
  expect(useStore.getState()).toMatchObject({
    tabInitialValue: 0,
    currentDashboardTabIndex: 2,
    prevRoute: 'Dashboard - Holdings',
  });

  await userEvent.press(screen.getByRole('tab', { name: 'Analytics' }));
  expect(useStore.getState()).toMatchObject({
    currentDashboardTabIndex: 3,
    prevRoute: 'Dashboard - Analytics',
  });

  await act(() => useStore.setState({ tabInitialValue: 1 }));
  expect(useStore.getState()).toMatchObject({ tabInitialValue: 0, currentDashboardTabIndex: 1 });

  await act(() => useStore.setState({ currentBottomTabIndex: 0 }));
  expect(useStore.getState().currentDashboardTabIndex).toBe(0);
});

test('a tab can be opened once the phone has measured and animated the tab bar', async () => {
  await openDashboard();
  for (const view of screen.container.queryAll(({ props }) => props.onLayout))
    await fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 90, height: 40 } } });
  await userEvent.press(screen.getByRole('tab', { name: 'Analytics' }));
  expect(screen.getByRole('tab', { name: 'Analytics' })).toBeSelected();
});

test('the phone’s clock turns dark when the dark part of the header has scrolled away', async () => {
  await openDashboard();
  const change = jest.spyOn(StatusBar, 'replaceStackEntry');
  await scrollTo(299);
  expect(change).not.toHaveBeenCalled();
  await scrollTo(300);
  expect(change).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ barStyle: 'dark-content' }),
  );
  // An iPhone would uncover white above the header, where the clock is still white.
  expect(findList()).toHaveProp('bounces', false);
});

test('below the collapsed header, each tab is where the customer has left it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const tab = (name: string) => screen.getByRole('tab', { name });
  await openDashboard(44);
  // As phones report a header of 1456 pixels: with the precision of a 32-bit number.
  const layout = { height: Math.fround(1456 / 3) };
  await fireEvent(screen.getByText('Header').parent!, 'layout', { nativeEvent: { layout } });
  let position = 0;
  let end = 1200;
  jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(function (this: FlatList, { offset }) {
    // The tab bar is a list, too.
    if (!this.props.horizontal) position = Math.min(offset, end);
  });

  await scrollTo(1200);
  await fireEvent.press(tab('Nestoras'));
  end = 1456 / 3 - 44;
  await scrollTo(end);
  let bar = tab('Nestoras').parent!;
  while (StyleSheet.flatten(bar.props.style)?.paddingTop !== 44) bar = bar.parent!;
  // Otherwise the header could be seen behind the phone's clock.
  expect(bar).toHaveStyle({ backgroundColor: colors.whiteText });

  // Android scrolls first, and lays out the longer page after that.
  await fireEvent.press(tab('Overview'));
  end = 1200;
  await act(() => jest.advanceTimersByTime(100));
  expect(position).toBe(1200);
});
