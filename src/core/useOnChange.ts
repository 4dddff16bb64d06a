import { type EffectCallback, useEffect, useEffectEvent } from 'react';

/** Runs an effect at first, and again whenever `value` becomes another. Of all else the effect sees the newest. */
export function useOnChange(value: string | number | boolean | undefined, effect: EffectCallback) {
  const run = useEffectEvent((_value: typeof value) => effect());
  useEffect(() => run(value), [value]);
}
