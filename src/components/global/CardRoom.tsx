import { View } from 'react-native';
import { create } from 'zustand';

/** How much of the tabs' lower end each of the cards over them covers, until it is answered. */
export const useCoveredEnd = create(() => ({ news: 0, statement: 0 }));

/** At the end of a page that scrolls: room to bring its last lines out from under the cards. */
export function CardRoom({ isNewsShown = true }: { isNewsShown?: boolean }) {
  const height = useCoveredEnd(({ news, statement }) => Math.max(isNewsShown ? news : 0, statement));
  return height > 0 && <View style={{ height }} />;
}
