import { Fragment, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { TabView, type TabViewProps } from 'react-native-tab-view';
import { InertArea } from '#/platform/InertArea';
import { deviceWidth } from '../theme/scale';
import { PagerPage } from './PagerPage';
import { type TabRoute, TabViewBar } from './TabViewBar';

/** Pages under a tab bar. The customer changes the page with a tap on a tab, or with a swipe. */
export const TabPages = <Route extends TabRoute>({
  renderScene,
  onIndexChange,
  animationEnabled = true,
  ...props
}: TabViewProps<Route>) => {
  const { routes, index } = props.navigationState;
  const isAndroid = Platform.OS === 'android';
  // Android's pager first reports the page that it opens. That may be the page of an earlier pager on the same screen.
  // The tab view corrects it when `animationEnabled` changes.
  const hasOpened = useRef(!isAndroid);
  const [isMisplaced, setIsMisplaced] = useState(false);
  const Page = isAndroid && props.swipeEnabled !== false ? PagerPage : Fragment;
  return (
    <TabView
      initialLayout={{ width: deviceWidth }}
      animationEnabled={animationEnabled !== isMisplaced}
      onIndexChange={next => {
        if (hasOpened.current) onIndexChange(next);
      }}
      onTabSelect={({ index: page }) => {
        setIsMisplaced(!hasOpened.current && page !== index);
        hasOpened.current = true;
      }}
      // In the browser, the default would also close the keyboard of a screen that opens above.
      keyboardDismissMode="on-drag"
      renderTabBar={bar => <TabViewBar {...bar} />}
      renderScene={scene => (
        <InertArea isInert={scene.route.key !== routes[index]?.key}>
          <Page>{renderScene(scene)}</Page>
        </InertArea>
      )}
      {...props}
    />
  );
};
