export interface Sort<Field> {
  by: Field;
  direction: 'ASC' | 'DESC';
}

/** One tap sorts, another turns the order round, a third gives it up. */
export function nextSort<Field>(
  sort: Sort<Field> | undefined,
  by: Field,
  first: Sort<Field>['direction'] = 'ASC',
): Sort<Field> | undefined {
  if (sort?.by !== by) return { by, direction: first };
  return sort.direction === first ? { by, direction: first === 'ASC' ? 'DESC' : 'ASC' } : undefined;
}
