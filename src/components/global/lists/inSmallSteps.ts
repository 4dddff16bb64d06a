/** For a long `FlatList` of cards: it draws ahead a few at a time, so that no finger waits for those out of sight. */
export const inSmallSteps = { maxToRenderPerBatch: 4, windowSize: 11 };
