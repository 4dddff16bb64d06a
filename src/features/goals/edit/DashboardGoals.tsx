import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EditGoal } from './EditGoal';

const Stack = createNativeStackNavigator();

/** The screens on which a goal is changed. */
export function DashboardGoals() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="edit_goals" component={EditGoal} />
    </Stack.Navigator>
  );
}
