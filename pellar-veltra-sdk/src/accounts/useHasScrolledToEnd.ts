import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { scale } from '../settings/scale';

/** So close to the end counts as there: the last line of the terms is in sight, if not the margin below it. */
const NEAR = scale(36);

/**
 * Whether the customer has scrolled to the end of a page, where the terms stand. `page` goes to its ScrollView or list.
 * A page too short to scroll counts as seen.
 */
export function useHasScrolledToEnd() {
  const [isEndSeen, setIsEndSeen] = useState(false);
  const room = useRef({ height: 0, content: 0, offset: 0 });
  const measure = (found: Partial<typeof room.current>) => {
    Object.assign(room.current, found);
    const { height, content, offset } = room.current;
    if (height && content && offset + height >= content - NEAR) setIsEndSeen(true);
  };
  const page = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      measure({ offset: nativeEvent.contentOffset.y }),
    scrollEventThrottle: 16,
  };
  return { isEndSeen, page };
}
