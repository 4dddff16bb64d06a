import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import { appI18n } from '#/core/i18n/i18n';
import { ScrollView } from '#/platform/lists';
import { Guide } from './Guide';
import type { KitSample } from './sample';
import { kitSamples } from './samples/all';

const Stack = createNativeStackNavigator();

/**
 * The gallery of the design kit: every component in every state, for developers. `?only=Button` shows one component,
 * `&open=1` opens its sheet, `&lang=hi` changes the language.
 */
export default function Gallery() {
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: '#fff' } }}>
        <Stack.Screen name="kit" component={GalleryPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const query = new URLSearchParams(globalThis.location?.search);

function GalleryPage() {
  const [only, setOnly] = useState(query.get('only'));
  useEffect(() => {
    appI18n.changeLanguage(query.get('lang') ?? 'en');
  }, []);

  const shownSamples = kitSamples.filter(({ name }) => !only || name === only);
  const groups = [...new Set(kitSamples.map(({ group }) => group))];
  return (
    <ScrollView style={{ flex: 1 }}>
      {!only && (
        <Box padding="spacing16" gap={8}>
          <Guide />
          {groups.map(group => (
            <Box key={group}>
              <Text variant="text12SB">{group}</Text>
              <Box flexDirection="row" flexWrap="wrap" gap={10}>
                {kitSamples
                  .filter(sample => sample.group === group)
                  .map(({ name }) => (
                    <Text key={name} variant="text12" color="primaryColor" onPress={() => setOnly(name)}>
                      {name}
                    </Text>
                  ))}
              </Box>
            </Box>
          ))}
        </Box>
      )}
      {shownSamples.map(sample => (
        <Sample key={sample.name} sample={sample} opened={Boolean(only && query.get('open'))} />
      ))}
    </ScrollView>
  );
}

function Sample({ sample: { name, states = [], open }, opened }: { sample: KitSample; opened: boolean }) {
  const [isVisible, setIsVisible] = useState(opened);
  return (
    <Box padding="spacing16" gap={12}>
      <Text variant="text16SB">{name}</Text>
      {states.map(({ label, element }) => (
        <Box key={label} gap={12}>
          <Text variant="text10" color="greyText">
            {label}
          </Text>
          {element}
        </Box>
      ))}
      {open && <Button size="small" type="outlined" label="Open" onPress={() => setIsVisible(true)} />}
      {open?.(isVisible, () => setIsVisible(false))}
    </Box>
  );
}
