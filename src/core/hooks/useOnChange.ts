import { type EffectCallback, useEffect, useEffectEvent } from 'react';

/** Runs an effect on mount, and whenever `value` changes. All other values that the effect reads are the latest. */
export function useOnChange(value: string | number | boolean | undefined, effect: EffectCallback) {
  // The linter only accepts a dependency that is used, so `run` takes the value.
  const run = useEffectEvent((_value: typeof value) => effect());
  useEffect(() => run(value), [value]);
}
