export interface Sort<Field> {
  by: Field;
  direction: 'ASC' | 'DESC';
}

/** Sorting by a column: the first tap sorts, the second reverses the order, the third removes the sorting. */
export function nextSort<Field>(
  sort: Sort<Field> | undefined,
  by: Field,
  first: Sort<Field>['direction'] = 'ASC',
): Sort<Field> | undefined {
  if (sort?.by !== by) return { by, direction: first };
  return sort.direction === first ? { by, direction: first === 'ASC' ? 'DESC' : 'ASC' } : undefined;
}
