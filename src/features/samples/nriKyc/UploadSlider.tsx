/*
 * Places two pictures side by side in a horizontal pager. The pager measures itself, and that
 * width is given to both pages, so that a swipe moves by one picture.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { colors } from '#/components/global/theme/colors';
import { PassportCancel, PassportOne } from '#/icons';
import { ScrollView } from '#/platform/lists';

/** Two examples of a photo: one that the bank accepts, and one that it doesn't. */
export function UploadSlider() {
  // 0 until the first layout, so the pages have no width for a moment. At a measured 320, the
  // pages start at 0 and 320, which matches the steps of `pagingEnabled`. A new layout, as after a
  // rotation, updates it.
  const [width, setWidth] = useState(0);
  return (
    <Box width="100%" gap={12}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {[PassportOne, PassportCancel].map((Photo, page) => (
          <Box key={page} width={width} alignItems="center">
            <Photo />
          </Box>
        ))}
      </ScrollView>
      <Box flexDirection="row" justifyContent="center" gap={6}>
        <Box style={[styles.dot, styles.filled]} />
        <Box style={styles.dot} />
      </Box>
    </Box>
  );
}

/**
 * A radius of 4 is half of the size of 8, which makes the dot round. `filled` adds just a
 * background, so both kinds have the same size.
 */
const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderWidth: 1, borderColor: colors.primaryColor, borderRadius: 4 },
  filled: { backgroundColor: colors.primaryColor },
});
