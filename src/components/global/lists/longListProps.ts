/**
 * For a long `FlatList` of cards: renders only a few cards at a time beyond the visible ones, so that the app responds
 * to touches quickly.
 */
export const longListProps = { maxToRenderPerBatch: 4, windowSize: 11 };
