import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useWindowSize } from '#/platform/window';
import { AdobeEventScreen } from './AdobeEventScreen';
import { ApiEndpointsList } from './ApiEndpointsList';
import { APILogScreen } from './apiLog/APILogScreen';
import { commonStyles } from './commonStyles';
import { EnvironmentSwitcher } from './EnvironmentSwitcher';
import { FirebaseLog } from './FirebaseLog';
import { LocalString } from './LocalString';

const TABS = [
  { title: 'Oculon\n(API Logs)', Screen: APILogScreen },
  { title: 'Environment Switch', Screen: EnvironmentSwitcher },
  { title: 'Adobe Events', Screen: AdobeEventScreen },
  { title: 'Change Endpoints', Screen: ApiEndpointsList },
  { title: 'Firbase Flags', Screen: FirebaseLog },
  { title: 'Local Strings', Screen: LocalString },
];

/** The width of a tab, as a multiple of its font size. The longest word in a title fits into it. */
const TAB_WIDTH_IN_EM = 7;

/** The console's tools. Each one is reset when it is opened again. */
export function OculonTabBar() {
  const { width } = useWindowSize();
  const [active, setActive] = useState(TABS[0]);
  const fontSize = Math.min(16, width / TABS.length / TAB_WIDTH_IN_EM);
  return (
    <>
      <View style={commonStyles.fill}>
        <active.Screen />
      </View>
      <View style={commonStyles.tabs} role="tablist">
        {TABS.map(tab => (
          <Pressable
            key={tab.title}
            role="tab"
            aria-selected={tab === active}
            style={[commonStyles.tab, tab === active && commonStyles.activeTab]}
            onPress={() => setActive(tab)}
          >
            <Text style={[commonStyles.tabText, { fontSize }]}>{tab.title}</Text>
          </Pressable>
        ))}
      </View>
    </>
  );
}
