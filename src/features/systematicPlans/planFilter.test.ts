import { type PlanFilter, planLists } from './planFilter';

const sort = { by: 'amount', direction: 'DESC' } as const;

test.each<[string, PlanFilter, number[], boolean]>([
  ['nothing', { statuses: [] }, [2, 3, 7], true],
  ['some that aren’t expired', { statuses: [2, 3] }, [2, 3], false],
  ['only the expired ones', { statuses: [4] }, [4], false],
  ['the expired ones with others', { statuses: [2, 4] }, [2], true],
  ['the expired ones with others, sorted', { statuses: [2, 4], sort }, [2, 4], false],
  ['only sorted', { statuses: [], sort }, [2, 3, 7], false],
])('%s', (_, filter, statuses, endsWithExpired) => {
  const orderBy = filter.sort ? { amount: 'DESC' } : { status: 'ASC' };
  expect(planLists(filter)).toEqual({ statuses, endsWithExpired, orderBy });
});
