import { TabView, type TabViewProps } from 'react-native-tab-view';
import { InertArea } from '#/platform/InertArea';
import { deviceWidth } from '../theme/scale';
import { type TabRoute, TabViewBar } from './TabViewBar';

/** Pages under a tab bar. The customer changes the page with a tap on a tab, or with a swipe. */
export const TabPages = <Route extends TabRoute>({ renderScene, ...props }: TabViewProps<Route>) => {
  const { routes, index } = props.navigationState;
  return (
    <TabView
      initialLayout={{ width: deviceWidth }}
      // In the browser, the default would also close the keyboard of a screen that opens above.
      keyboardDismissMode="on-drag"
      renderTabBar={bar => <TabViewBar {...bar} />}
      renderScene={scene => (
        <InertArea isInert={scene.route.key !== routes[index]?.key}>{renderScene(scene)}</InertArea>
      )}
      {...props}
    />
  );
};
