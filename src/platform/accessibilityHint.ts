import type { RefObject } from 'react';

/** On a phone, `accessibilityHint` works by itself. */
export function useAccessibilityHint(_control: RefObject<unknown>, _hint?: string) {}
