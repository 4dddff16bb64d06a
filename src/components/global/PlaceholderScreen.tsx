import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { SafeArea } from '#/components/global/SafeArea';
import { Text } from '#/components/global/Text';
import { stackOptions } from './journey';

const Stack = createNativeStackNavigator();

/**
 * Stands in for a journey that is still to be built, so that every way to it can be walked: it has the screen that it
 * was asked for.
 */
export function PlaceholderScreen() {
  const { screen } = (useRoute().params ?? {}) as { screen?: string };
  if (!screen) return <Page />;
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name={screen} component={Page} />
    </Stack.Navigator>
  );
}

function Page() {
  const { name } = useRoute();
  const title = name.replaceAll('_', ' ');
  return (
    <SafeArea flex={1} backgroundColor="mainBackground" edges={['bottom']}>
      <PageNavBar title={title} showBorderBottom />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Text variant="text16SB" color="primaryText">
          {title}
        </Text>
        <Text variant="text14" color="greyText" marginTop="spacing8">
          This part of Plenvia is on its way.
        </Text>
      </Box>
    </SafeArea>
  );
}
