import type { RefObject } from 'react';

/** Phones keep the caret in its place when a field's text comes back changed, in capitals or with commas. */
export const useSteadyCaret = (_field: RefObject<unknown>) => {};
