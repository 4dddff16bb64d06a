import { isObject } from '#/core/schema';

const merged = (base: unknown, over: unknown): unknown => {
  if (Array.isArray(base) && Array.isArray(over)) return [...base, ...over];
  if (!isObject(base) || !isObject(over)) return over;
  const both = { ...base };
  for (const [key, value] of Object.entries(over)) both[key] = key in both ? merged(both[key], value) : value;
  return both;
};

/** Merges objects at any depth: later values win, and lists are appended to earlier ones. */
export const deepMerge = <Base extends object>(base: Base, ...others: (object | undefined)[]): Base =>
  others.reduce<Base>((before, over) => merged(before, over ?? {}) as Base, base);
