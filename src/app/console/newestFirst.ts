/** Enough to find what led to a fault, and no more than a phone can hold. */
const LIMIT = 200;

/** Puts an entry in front of a log. */
export function log<Entry>(entries: Entry[], entry: Entry) {
  entries.unshift(entry);
  entries.splice(LIMIT);
}
