import { PLAN_TYPES, type PlanKind } from '#/bank/plans/planSettings';
import { SystematicPlan } from '#/bank/plans/types';
import { contextFilterOf } from '#/bank/portfolio/api';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { CALENDAR_PAGINATION_LIMIT, FUND_STATUS_TYPE } from '#/core/constants';
import { pageSchema, usePagedApiQuery } from '#/core/query/pagedQuery';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { type PlanFilter, planLists } from '../planFilter';
import { plansPath, useStatusChanges, withLatestStatus } from '../reload';

/** Fields that the bank only sends on request. */
const fieldsToInclude = [
  'goalName',
  'goalId',
  'serviceProviderAccountId',
  'secondaryInstrumentFullName',
  'secondaryInstrumentId',
  'createdDate',
  'currentInstallmentNo',
  'instrumentRecommendationType',
  'cancellationDate',
];

function usePlanPages(kind: PlanKind, status: number[], orderBy: object, enabled: boolean) {
  const user = useStore(state => state.user);
  return usePagedApiQuery(
    {
      key: REPORTING_KEYS.plans,
      path: plansPath(getAccountID(user)),
      params: {
        fieldsToInclude,
        searchFilter: { status, type: PLAN_TYPES[kind] },
        orderBy,
        contextFilter: contextFilterOf(user?.id),
      },
      limit: CALENDAR_PAGINATION_LIMIT,
      enabled,
    },
    pageSchema(SystematicPlan),
  );
}

/** The customer's plans of one kind. Expired plans are a second query, which starts when all others have loaded. */
export function usePlans(kind: PlanKind, filter: PlanFilter) {
  const { statuses, orderBy, endsWithExpired } = planLists(filter);
  const current = usePlanPages(kind, statuses, orderBy, true);
  const showsExpired = endsWithExpired && Boolean(current.rows) && !current.hasNextPage;
  const expired = usePlanPages(kind, [FUND_STATUS_TYPE.EXPIRED], orderBy, showsExpired);

  const { changes } = useStatusChanges();
  const rows =
    current.rows &&
    [...current.rows, ...((showsExpired && expired.rows) || [])].map(plan => withLatestStatus(plan, changes));
  const isWaiting = showsExpired && !expired.rows;
  const lastList = showsExpired ? expired : current;
  return {
    /** If all plans have expired, only the second query has them. Until then the list is loading, not empty. */
    rows: isWaiting && rows?.length === 0 ? undefined : rows,
    isFailing: current.isFailing || (isWaiting && expired.isFailing),
    tryAgain: lastList.tryAgain,
    fetchMoreData: lastList.fetchMoreData,
    isFetchingNextPage: lastList.isFetchingNextPage || isWaiting,
    isNextPageFailing: lastList.isNextPageFailing || (isWaiting && expired.isFailing),
  };
}
