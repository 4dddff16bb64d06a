import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { after } from '#/core/clock';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { ScrollView } from '#/platform/lists';
import { useIsAutoplayDisabled } from '#/platform/useIsAutoplayDisabled';
import { useWindowSize } from '#/platform/window';
import { Box } from '../Box';
import { isCovered } from '../sheets/isCovered';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { spacing } from '../theme/spacing';

interface SlidesProps {
  pages: ReactNode[];
  /** How long each page shows, in milliseconds. */
  turnAfter: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A carousel: pages side by side that turn by themselves, or by a swipe. If the phone is set to reduced motion, they
 * only turn by a swipe.
 */
export function Slides({ pages, turnAfter, style }: SlidesProps) {
  const isInFront = useIsScreenFocused();
  const isStill = useIsAutoplayDisabled();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(useWindowSize().width);
  const [page, setPage] = useState(0);
  const restingPage = useRef(0);

  // Counts the automatic turns. They go through the pages in order, whatever page the customer has swiped to.
  const [turns, setTurns] = useState(0);
  useOnChange(isStill ? undefined : turns, () => {
    if (isStill) return;
    return after(turnAfter, () => {
      setTurns(turns + 1);
      setPage((turns + 1) % pages.length);
    });
  });
  // While another screen covers them, the pages can't move. They catch up when they are visible again.
  useOnChange(`${page} ${isInFront}`, () => {
    if (page !== restingPage.current) pager.current?.scrollTo({ x: page * width });
  });

  const updatePage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCovered(nativeEvent)) return;
    const position = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(position);
    // At the start of a turn, the position still looks as if the old page were at rest.
    if (nearest === restingPage.current || Math.abs(position - nearest) * width > 1) return;
    restingPage.current = nearest;
    setPage(nearest);
  };
  return (
    <>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={updatePage}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={style}
        contentContainerStyle={styles.pages}
      >
        {pages.map((content, index) => (
          <Box key={index} width={width} height="100%" aria-hidden={!isStill && index !== page}>
            {content}
          </Box>
        ))}
      </ScrollView>
      <Box style={styles.dots}>
        {pages.map((_, index) => (
          <Box key={index} style={[styles.dot, index === page && styles.current]} />
        ))}
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  pages: { height: '100%' },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: spacing.spacing5,
    height: scale(8),
  },
  dot: {
    width: scale(6),
    height: scale(6),
    borderRadius: scale(4),
    backgroundColor: colors.greyBackground,
  },
  current: { width: scale(8), height: scale(8), backgroundColor: colors.error },
});
