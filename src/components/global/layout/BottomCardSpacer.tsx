import { View } from 'react-native';
import { create } from 'zustand';

/** How much of the bottom of the tabs each card covers, until the customer has answered it. */
export const useBottomCardHeights = create(() => ({ news: 0, statement: 0 }));

/**
 * Goes at the end of a scrolling page. It makes room, so that the last lines can be scrolled out from under the cards.
 */
export function BottomCardSpacer({ isNewsShown = true }: { isNewsShown?: boolean }) {
  const height = useBottomCardHeights(({ news, statement }) => Math.max(isNewsShown ? news : 0, statement));
  return height > 0 && <View style={{ height }} />;
}
