const LENGTH = 10;

/** One page of a list. Pages count from 0. */
export function pageAt<T>(rows: T[], page: number) {
  const end = (page + 1) * LENGTH;
  return { rows: rows.slice(page * LENGTH, end), hasNext: rows.length > end };
}
