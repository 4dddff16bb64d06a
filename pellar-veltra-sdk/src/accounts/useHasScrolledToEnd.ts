import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { scale } from '../settings/scale';

/**
 * Within this distance, the end counts as reached: the last line of the terms is visible, if not the margin below it.
 */
const END_THRESHOLD = scale(36);

/**
 * Whether the customer has scrolled to the end of a page, where the terms are. Spread `scrollProps` on its ScrollView
 * or list. On a page that is too short to scroll, the end counts as reached.
 */
export function useHasScrolledToEnd() {
  const [isEndSeen, setIsEndSeen] = useState(false);
  const layout = useRef({ height: 0, content: 0, offset: 0 });
  const measure = (changes: Partial<typeof layout.current>) => {
    Object.assign(layout.current, changes);
    const { height, content, offset } = layout.current;
    if (height && content && offset + height >= content - END_THRESHOLD) setIsEndSeen(true);
  };
  const scrollProps = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      measure({ offset: nativeEvent.contentOffset.y }),
    scrollEventThrottle: 16,
  };
  return { isEndSeen, scrollProps };
}
