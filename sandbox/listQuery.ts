import type { Context } from 'hono';

/** Parses an object or a list, which the query string contains as JSON. */
export function jsonParam<T>(c: Context, name: string): T | undefined {
  const text = c.req.query(name);
  return text ? JSON.parse(text) : undefined;
}

const isAllowed = (field: string, value: unknown, wanted: unknown) => {
  if (Array.isArray(wanted)) return !wanted.length || wanted.map(String).includes(String(value));
  // Customers only search in this field.
  if (field === 'instrumentFullName')
    return String(value).toLowerCase().includes(String(wanted).toLowerCase());
  return String(value) === String(wanted);
};

/** The rows that match a `searchFilter`. It has a value or a list for each field. An empty list restricts nothing. */
export const matching = <T extends object>(rows: T[], filter: Record<string, unknown> = {}): T[] =>
  rows.filter(row =>
    Object.entries(filter).every(
      ([field, wanted]) => !(field in row) || isAllowed(field, row[field as keyof T], wanted),
    ),
  );

/** Sorts by an `orderBy`. Its next field only counts for rows that are equal in the one before. */
export const ordered = <T extends object>(rows: T[], orderBy: Record<string, 'ASC' | 'DESC'> = {}): T[] =>
  [...rows].sort((a, b) => {
    for (const [field, direction] of Object.entries(orderBy)) {
      const [first, second] = [a, b].map(row => (row[field as keyof T] ?? '') as string | number);
      if (first !== second) return first < second === (direction === 'ASC') ? -1 : 1;
    }
    return 0;
  });

/** The rows from `offset` on, `limit` of them at most. */
export function paginate<T>(c: Context, rows: T[]) {
  const offset = Number(c.req.query('offset')) || 0;
  const limit = Number(c.req.query('limit')) || Number.POSITIVE_INFINITY;
  return { data: rows.slice(offset, offset + limit), total: rows.length };
}

/** The reply to a call that filters, sorts and pages a list. */
export const listReply = <T extends object>(c: Context, rows: T[]) =>
  paginate(c, ordered(matching(rows, jsonParam(c, 'searchFilter')), jsonParam(c, 'orderBy')));
