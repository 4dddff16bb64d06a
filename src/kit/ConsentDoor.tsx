import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PellarSdkStack } from 'pellar-veltra-sdk';
import { Text, View } from 'react-native';
import { selectedBaseUrl } from '#/platform/build';

const Stack = createNativeStackNavigator();

/** Opens the account-aggregator consent for a customer of the sandbox: /consent?FULL. */
function Door() {
  const { navigate } = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const open = async (flow: string) => {
    const key = location.search.slice(1) || 'FULL';
    const reply = await fetch(`${new URL(selectedBaseUrl).origin}/sandbox/session/${key}`, {
      method: 'POST',
    });
    const context = { ...(await reply.json()), signedInUser: true, parentAppName: 'Plenvia', flow };
    navigate('sdk_pellar', { context, language: 'en', environment: 'TEST', cugUser: true });
  };
  return (
    <View style={{ padding: 32, gap: 32 }}>
      {['', 'CASA', 'EQUITY'].map(flow => (
        <Text key={flow} accessibilityRole="button" onPress={() => open(flow)}>
          Open {flow || 'without a flow'}
        </Text>
      ))}
    </View>
  );
}

export default function ConsentDoor() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="door" component={Door} />
        <Stack.Screen name="sdk_pellar" component={PellarSdkStack} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
