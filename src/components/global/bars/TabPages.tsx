import { TabView, type TabViewProps } from 'react-native-tab-view';
import { InertArea } from '#/platform/InertArea';
import { deviceWidth } from '../theme/scale';
import { type TabRoute, TabViewBar } from './TabViewBar';

/** Pages under a bar of tabs: a tap on a tab leads to its page, and so does a swipe. */
export const TabPages = <Route extends TabRoute>({ renderScene, ...props }: TabViewProps<Route>) => {
  const { routes, index } = props.navigationState;
  return (
    <TabView
      initialLayout={{ width: deviceWidth }}
      // The default would also close the keyboard of a screen that opens above, in the browser.
      keyboardDismissMode="on-drag"
      renderTabBar={bar => <TabViewBar {...bar} />}
      renderScene={scene => (
        <InertArea isInert={scene.route.key !== routes[index]?.key}>{renderScene(scene)}</InertArea>
      )}
      {...props}
    />
  );
};
