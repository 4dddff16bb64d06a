import { act, renderHook } from '@testing-library/react-native';
import { useHasScrolledToEnd } from './useHasScrolledToEnd';

test.each([
  ['below the page', 1500, 0, false],
  ['almost reached', 1500, 600, false],
  ['reached', 1500, 790, true],
  ['on a page that doesn’t scroll', 600, 0, true],
])('the end of the terms is %s', async (_, content, y, isSeen) => {
  const { result } = await renderHook(useHasScrolledToEnd);
  const { onLayout, onContentSizeChange, onScroll } = result.current.scrollProps;
  await act(async () => {
    onLayout({ nativeEvent: { layout: { height: 700 } } } as never);
    onContentSizeChange(400, content);
    onScroll({ nativeEvent: { contentOffset: { y } } } as never);
  });
  expect(result.current.isEndSeen).toBe(isSeen);
});
