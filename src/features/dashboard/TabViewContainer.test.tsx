import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StatusBar, Text } from 'react-native';
import { useStore } from '#/core/store';
import { TabViewContainer } from './TabViewContainer';

jest.mock('./overview/OverView', () => ({ OverView: () => null }));
jest.mock('./tabs/GoalsTab', () => ({ GoalsTab: () => null }));
jest.mock('./tabs/HoldingsTab', () => ({ HoldingsTab: () => null }));
jest.mock('./tabs/AnalyticsTab', () => ({ AnalyticsTab: () => null }));

// Timers move the marker in the tab bar.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const Dashboard = () => <TabViewContainer header={<Text>Header</Text>} darkHeight={300} stickyTop={0} />;
const openDashboard = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="dashboard_home" component={Dashboard} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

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

test('the phone’s clock turns dark when the dark part of the header has scrolled away', async () => {
  await openDashboard();
  const change = jest.spyOn(StatusBar, 'replaceStackEntry');
  let list = screen.getByText('Header').parent!;
  while (!list.props.onScroll) list = list.parent!;
  const scrollTo = (y: number) => {
    const [contentSize, layoutMeasurement] = [2000, 800].map(height => ({ width: 400, height }));
    return fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement },
    });
  };
  await scrollTo(299);
  expect(change).not.toHaveBeenCalled();
  await scrollTo(300);
  expect(change).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ barStyle: 'dark-content' }),
  );
  // An iPhone would uncover white above the header, where the clock is still white.
  expect(list).toHaveProp('bounces', false);
});
