/**
 * Pagination: the rows of a page that aren't known from earlier ones. If a new row has appeared at the top of the list
 * since the last page was loaded, the next page repeats a row: customers would see an order twice.
 */
export function newRows<Row>(page: Row[], known: Row[]) {
  const texts = new Set(known.map(row => JSON.stringify(row)));
  return page.filter(row => !texts.has(JSON.stringify(row)));
}
