/** Enough to find the cause of a fault, without filling the phone's memory. */
const LIMIT = 200;

/** Adds an entry to the front of a log. */
export function prependToLog<Entry>(entries: Entry[], entry: Entry) {
  entries.unshift(entry);
  entries.splice(LIMIT);
}
