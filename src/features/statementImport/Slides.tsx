import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { isCovered } from '#/components/global/sheets/isCovered';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { after } from '#/core/clock';

const TURN_AFTER = 2000;

/** Pages side by side that turn by themselves, or under the finger. */
export function Slides({ pages }: { pages: ReactNode[] }) {
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);

  useEffect(
    () =>
      after(TURN_AFTER, () => {
        const next = (page + 1) % pages.length;
        pager.current?.scrollTo({ x: next * width });
        setPage(next);
      }),
    [page, width],
  );
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width;
    // Only a page that has come to rest counts, not those that are passed.
    if (!isCovered(nativeEvent) && Math.abs(place - Math.round(place)) * width < 1)
      setPage(Math.round(place));
  };
  return (
    <Box width="100%" gap={scale(16)} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={styles.pages}
      >
        {pages.map((content, index) => (
          <Box key={index} width={width} aria-hidden={index !== page}>
            {content}
          </Box>
        ))}
      </ScrollView>
      <Box style={styles.dots}>
        {pages.map((_, index) => (
          <Box key={index} style={[styles.dot, index === page && styles.current]} />
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  pages: { minHeight: scale(300) },
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: scale(6) },
  dot: {
    width: scale(6),
    height: scale(6),
    borderRadius: scale(4),
    backgroundColor: colors.greyBackground,
  },
  current: { width: scale(8), height: scale(8), backgroundColor: colors.error },
});
