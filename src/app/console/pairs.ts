/** An object's own entries, in order. */
export const getObjKeyPair = (record: object | null | undefined) =>
  Object.entries(record ?? {}).map(([key, value]) => ({ key, value: value as unknown }));

/** Flattens nested objects: { home: { title: 'Hi' } } becomes { 'home.title': 'Hi' }. */
export function flatobjOnSingleLevel(record: object, prefix = '', separator = '.'): Record<string, unknown> {
  const parts = Object.entries(record).map(([name, value]) => {
    const path = prefix ? `${prefix}${separator}${name}` : name;
    const isRecord = value instanceof Object && !Array.isArray(value);
    return isRecord ? flatobjOnSingleLevel(value, path, separator) : { [path]: value };
  });
  return Object.assign({}, ...parts);
}
