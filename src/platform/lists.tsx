import type { ElementType } from 'react';
import {
  FlatList as NativeFlatList,
  ScrollView as NativeScrollView,
  SectionList as NativeSectionList,
} from 'react-native';

/**
 * By default, the first tap in a scrolling view only closes an open keyboard, even if the tap is in a sheet that is
 * rendered inside the view. This makes the tap count. Only taps beside all controls close the keyboard.
 */
export function withFirstTap<Component>(component: Component & ElementType) {
  const Scrolling: ElementType = component;
  return ((props: object) => <Scrolling keyboardShouldPersistTaps="handled" {...props} />) as Component;
}

export const ScrollView = withFirstTap(NativeScrollView);
export const FlatList = withFirstTap(NativeFlatList);
export const SectionList = withFirstTap(NativeSectionList);
