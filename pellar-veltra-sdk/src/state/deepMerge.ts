import { isObject } from '#/core/schema';

/** A deep merge: the values of `over` replace those of the base. Lists are replaced as a whole. */
export function deepMerge<Base>(base: Base, over: unknown): Base {
  if (!isObject(base) || !isObject(over)) return (over ?? base) as Base;
  const merged = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(over)) merged[key] = deepMerge(merged[key], value);
  return merged as Base;
}
