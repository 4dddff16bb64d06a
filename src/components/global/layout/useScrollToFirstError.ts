import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScrollingBody } from './ScrollIntoView';

/**
 * Scrolls a form to its first error. Otherwise the error might be out of sight, and the button would seem to do
 * nothing. `ScreenFrame` takes `scrollRef`, and each section of the form `onLayout={savePosition('name')}`.
 */
export function useScrollToFirstError<Section extends string>() {
  const scrollRef = useRef<ScrollingBody>(null);
  const positions = useRef<Partial<Record<Section, number>>>({});
  const savePosition = (section: Section) => (event: LayoutChangeEvent) => {
    positions.current[section] = event.nativeEvent.layout.y;
  };
  const scrollToFirst = (sections: Section[]) => {
    const y = Math.min(...sections.map(section => positions.current[section] ?? Number.POSITIVE_INFINITY));
    if (Number.isFinite(y)) scrollRef.current?.scrollTo({ y, animated: true });
  };
  return { scrollRef, savePosition, scrollToFirst };
}
