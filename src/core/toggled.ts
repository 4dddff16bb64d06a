/** Removes an entry from a list if it is there, or else adds it. */
export const toggled = <T>(list: T[], entry: T) =>
  list.includes(entry) ? list.filter(other => other !== entry) : [...list, entry];
