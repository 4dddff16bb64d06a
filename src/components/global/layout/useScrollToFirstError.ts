import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScrollingBody } from './ScrollIntoView';

/**
 * Scrolls a form to its first error. Otherwise the error might be out of sight, and the button would seem to do
 * nothing. `ScreenFrame` takes `scrollRef`, and each part of the form `onLayout={placeOf('name')}`.
 */
export function useScrollToFirstError<Part extends string>() {
  const scrollRef = useRef<ScrollingBody>(null);
  const places = useRef<Partial<Record<Part, number>>>({});
  const placeOf = (part: Part) => (event: LayoutChangeEvent) => {
    places.current[part] = event.nativeEvent.layout.y;
  };
  const showFirst = (parts: Part[]) => {
    const y = Math.min(...parts.map(part => places.current[part] ?? Number.POSITIVE_INFINITY));
    if (Number.isFinite(y)) scrollRef.current?.scrollTo({ y, animated: true });
  };
  return { scrollRef, placeOf, showFirst };
}
