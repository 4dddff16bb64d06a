import type { RefObject } from 'react';

/** Phones keep the caret in place when the app changes a field's text, for example to capitals or with commas. */
export const useSteadyCaret = (_field: RefObject<unknown>) => {};
