import type { EffectCallback } from 'react';
import { useOnChange } from './useOnChange';

/** Runs an effect once, on mount. It may read any value of its component. */
export const useOnMount = (effect: EffectCallback) => useOnChange(undefined, effect);
