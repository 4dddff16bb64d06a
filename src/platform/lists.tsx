import type { ElementType } from 'react';
import {
  FlatList as NativeFlatList,
  ScrollView as NativeScrollView,
  SectionList as NativeSectionList,
} from 'react-native';

/**
 * By default, the first tap in a scrolling view only closes an open keyboard, even if the tap is in a sheet that is
 * rendered inside the view. This makes the tap count. Only taps beside all controls close the keyboard.
 *
 * A row inside the dashboard's tabs would turn the tab on Android. `nestedScrollEnabled` lets the row take the swipe.
 */
export function withScrollDefaults<Component>(component: Component & ElementType) {
  const Scrolling: ElementType = component;
  return ((props: { horizontal?: boolean }) => (
    <Scrolling keyboardShouldPersistTaps="handled" nestedScrollEnabled={props.horizontal} {...props} />
  )) as Component;
}

export const ScrollView = withScrollDefaults(NativeScrollView);
export const FlatList = withScrollDefaults(NativeFlatList);
export const SectionList = withScrollDefaults(NativeSectionList);
