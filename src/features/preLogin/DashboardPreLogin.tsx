import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Dashbaord } from './Dashbaord';
import { PreLoginData } from './PreLoginData';

const Stack = createNativeStackNavigator();

/** The dashboard of who has no account yet, and the way by which their choices get into the account they open. */
export const DashboardPreLogin = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="dashboard_pre_login" component={Dashbaord} />
    <Stack.Screen name="PreLoginData" component={PreLoginData} />
  </Stack.Navigator>
);
