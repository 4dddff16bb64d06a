import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { isIOS } from '#/platform/build';

/** Sets the style of the phone's status bar while the surrounding screen is in front. */
export function ScreenStatusBar({
  barStyle = 'dark-content',
  hidden = false,
}: Pick<StatusBarProps, 'barStyle' | 'hidden'>) {
  const navigation = useContext(NavigationContext);
  const isInFront = useIsScreenFocused();
  useLayoutEffect(() => {
    if (!isIOS || !isInFront) return;
    // On an iPhone the setting has to go to the nearest stack. Tabs aren't one.
    let screen = navigation;
    while (screen && screen.getState().type !== 'stack') screen = screen.getParent();
    const statusBarStyle = barStyle === 'light-content' ? 'light' : 'dark';
    screen?.setOptions({ statusBarStyle, statusBarHidden: hidden });
  }, [navigation, isInFront, barStyle, hidden]);
  return isInFront && <StatusBar barStyle={barStyle} hidden={hidden} />;
}
