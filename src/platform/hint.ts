import type { RefObject } from 'react';

/** A phone tells the `accessibilityHint` of a control by itself. */
export function useHint(_control: RefObject<unknown>, _hint?: string) {}
