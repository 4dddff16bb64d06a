import type { NativeScrollEvent } from 'react-native';

/** A browser reports the last scroll late. If another screen covers the page by then, its position reads 0. */
export const isCovered = ({ layoutMeasurement }: NativeScrollEvent) => layoutMeasurement.width === 0;
