import { isAbsent } from './schema';

/**
 * Pagination: the rows of a page that aren't known from earlier ones. If a new row has appeared at the top of the list
 * since the last page was loaded, the next page repeats a row: customers would see an order twice. With `idFields`, rows
 * without any of these ids don't count as known: two equal ones may be different, such as two instalments of a day.
 */
export function newRows<Row>(page: Row[], known: Row[], idFields?: string[]) {
  const hasId = (row: Row) =>
    !idFields || idFields.some(field => !isAbsent((row as Record<string, unknown>)[field]));
  const texts = new Set(known.filter(hasId).map(row => JSON.stringify(row)));
  return page.filter(row => !texts.has(JSON.stringify(row)));
}
