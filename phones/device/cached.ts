/** Calls `create` only once for each key. */
export function cached<Key, Value>(create: (key: Key) => Value) {
  const known = new Map<Key, Value>();
  return (key: Key) => {
    if (!known.has(key)) known.set(key, create(key));
    return known.get(key) as Value;
  };
}
