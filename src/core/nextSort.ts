export interface Sort<Field> {
  by: Field;
  direction: 'ASC' | 'DESC';
}

/** Sorting by a column: the first tap sorts, the second reverses the order, the third removes the sorting. */
export function nextSort<Field>(
  sort: Sort<Field> | undefined,
  by: Field,
  firstDirection: Sort<Field>['direction'] = 'ASC',
): Sort<Field> | undefined {
  if (sort?.by !== by) return { by, direction: firstDirection };
  return sort.direction === firstDirection
    ? { by, direction: firstDirection === 'ASC' ? 'DESC' : 'ASC' }
    : undefined;
}
