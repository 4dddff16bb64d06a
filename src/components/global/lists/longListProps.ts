/**
 * For a long `FlatList` of cards: draws a few cards at a time beyond the visible ones, so that touches are answered
 * fast.
 */
export const longListProps = { maxToRenderPerBatch: 4, windowSize: 11 };
