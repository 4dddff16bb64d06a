/** The same list without an entry that it has, or with one that it lacks. */
export const toggled = <T>(list: T[], entry: T) =>
  list.includes(entry) ? list.filter(other => other !== entry) : [...list, entry];
