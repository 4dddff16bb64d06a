const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A deep merge: the values of `over` replace those of the base. Lists are replaced as a whole. */
export function deepMerge<Base>(base: Base, over: unknown): Base {
  if (!isRecord(base) || !isRecord(over)) return (over ?? base) as Base;
  const merged = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(over)) merged[key] = deepMerge(merged[key], value);
  return merged as Base;
}
