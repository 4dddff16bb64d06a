import type { NativeScrollEvent } from 'react-native';

/** A browser tells late of the last move. By then another screen may cover the page, which then seems to stand at 0. */
export const isCovered = ({ layoutMeasurement }: NativeScrollEvent) => layoutMeasurement.width === 0;
