import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useStore } from '#/core/store';
import { TabViewContainer } from './TabViewContainer';

jest.mock('./overview/OverView', () => ({ OverView: () => null }));
jest.mock('./tabs/GoalsTab', () => ({ GoalsTab: () => null }));
jest.mock('./tabs/HoldingsTab', () => ({ HoldingsTab: () => null }));
jest.mock('./tabs/AnalyticsTab', () => ({ AnalyticsTab: () => null }));

// Timers move the marker in the tab bar.
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const Dashboard = () => <TabViewContainer header={<Text>Header</Text>} stickyTop={0} />;

test('other screens can open a tab, and the store holds the current one', async () => {
  useStore.setState({ tabInitialValue: 2, currentBottomTabIndex: 1 });
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="dashboard_home" component={Dashboard} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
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
