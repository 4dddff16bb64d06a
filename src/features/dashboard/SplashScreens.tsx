import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DashboardHome } from './DashboardHome';

const Stack = createNativeStackNavigator();

/** The customer's dashboard, in the landing's tab and as a screen of its own. */
export function SplashScreens() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="dashboard_home" component={DashboardHome} />
    </Stack.Navigator>
  );
}
