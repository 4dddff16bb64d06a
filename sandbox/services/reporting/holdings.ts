import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import type {
  AggregatedHoldingsQuery,
  AggregatedHoldingsResponse,
  FolioHolding,
  GoalInProgress,
  HoldingsRow,
} from '#/bank/portfolio/types';
import type { DepositHoldingItem } from '#/features/deposits/types';
import { requireOwner } from '../../bank.ts';
import { jsonParam, matching, paginate } from '../../listQuery.ts';
import { dayText } from '../../records/daysInIndia.ts';
import { DEPOSIT_NAMES, investedIn, maturityAmountOf } from '../../records/deposits.ts';
import { membersOf } from '../../records/family.ts';
import { sum, twoDecimals } from '../../records/figures.ts';
import { type Holding, heldNow, holdingsOf, perFolio } from '../../records/holdings.ts';
import { lookThrough } from '../../records/lookThrough.ts';
import { isBuy, isPending } from '../../records/orders.ts';
import { PLAN_STATUS, PLAN_TYPE } from '../../records/plans.ts';
import { type Portfolio, portfolioOf, portfolioOfCaller } from '../../records/portfolio.ts';
import { groupedBy, type Position, PRODUCTS, positionsOf } from '../../records/positions.ts';
import { latestDay, latestMove } from '../../records/prices.ts';
import { sellableUnits } from '../../records/sellable.ts';

const goalOf = (c: Context) => Number(c.req.query('goalId')) || undefined;

function grouped(c: Context, positions: Position[]): AggregatedHoldingsResponse['calculatedHoldings'] {
  const goalId = goalOf(c);
  const wanted = matching(positions, jsonParam(c, 'searchFilter')).filter(
    position => !goalId || position.goalId === goalId,
  );
  const configurations = jsonParam<AggregatedHoldingsQuery['groupByConfigurations']>(
    c,
    'groupByConfigurations',
  );
  return (configurations?.groupByConfigurations ?? []).map(({ groupBy }, index) => {
    const rows: HoldingsRow[] = groupedBy(
      groupBy,
      wanted.filter(position => groupBy.every(field => position[field] !== undefined)),
    );
    return index ? { data: rows, total: rows.length } : paginate(c, rows);
  });
}

/** Goals that don't have any units yet, because their first order or SIP is still pending. */
function goalsInProgress({ goals, orders, plans }: Portfolio): GoalInProgress[] {
  const held = heldNow(orders);
  const coming = [
    ...orders.filter(order => isBuy(order) && isPending(order)),
    ...plans.filter(({ type, status }) => type === PLAN_TYPE.sip && status === PLAN_STATUS.active),
  ];
  return goals.filter(
    ({ id, type }) =>
      type !== 1 && coming.some(({ goalId }) => goalId === id) && !held.some(({ goalId }) => goalId === id),
  );
}

const OPEN = 1;
/** A row for a holding, for all its goals or a single one. */
function rowOf(holding: Holding, { goals, orders }: Portfolio, ofGoal?: number): FolioHolding {
  const { fund, folio, goalId, lots, units, invested, value, xirr } = holding;
  const goal = goals.find(({ id }) => id === goalId);
  const move = latestMove(fund);
  const gainOf = (some: Holding['lots']) => sum(some.map(lot => lot.units * fund.price - lot.amount));
  const aYearAgo = dayjs().subtract(1, 'year');
  return {
    instrumentId: fund.id,
    instrumentName: fund.name,
    instrumentFullName: fund.fullName,
    instrumentRecommendationType: fund.recommendation,
    instrumentStatus: OPEN,
    serviceProviderId: fund.house.id,
    serviceProviderStatus: OPEN,
    serviceProviderAccountId: folio.id,
    serviceProviderAccountNumber: folio.number,
    serviceProviderAccountIsHeldAway: Boolean(folio.brokerType),
    brokerType: folio.brokerType,
    goalId,
    goalName: goal?.name,
    goalType: goal?.type,
    goalTargetAmount: goal?.targetAmount,
    goalEndDate: goal?.endDate,
    icon: goal?.goalCategory?.icon,
    quantity: units,
    sellableQuantity: sellableUnits(holding, orders, ofGoal),
    currentPricePerUnit: fund.price,
    instrumentLastPrice: fund.price,
    instrumentLastPriceDate: dayText(latestDay()),
    instrumentMovementFromPreviousPrice: move.amount,
    instrumentPercentageMovementFromPreviousPrice: move.percentage,
    totalInvestedAmount: invested,
    totalCurrentValue: value,
    absoluteProfitLoss: twoDecimals(value - invested),
    percentageProfitLoss: invested ? twoDecimals((value / invested - 1) * 100) : 0,
    xirr,
    unrealizedShortTermCapitalGain: gainOf(lots.filter(({ date }) => dayjs(date).isAfter(aYearAgo))),
    unrealizedLongTermCapitalGain: gainOf(lots.filter(({ date }) => !dayjs(date).isAfter(aYearAgo))),
  };
}

/**
 * With `includeAllGoals`, one row for each folio and goal. Otherwise one for each folio, for all goals or a single one.
 */
function folioRows(c: Context): FolioHolding[] {
  const portfolio = portfolioOfCaller(c);
  const held = holdingsOf(portfolio.orders);
  const goalId = goalOf(c);
  const isHeldAway = jsonParam<boolean>(c, 'isHeldAway');
  const rows =
    c.req.query('includeAllGoals') === 'true'
      ? held.map(holding => rowOf(holding, portfolio, holding.goalId))
      : perFolio(held.filter(holding => !goalId || holding.goalId === goalId)).map(holding =>
          rowOf(holding, portfolio, goalId),
        );
  return matching(rows, {
    ...jsonParam<object>(c, 'searchFilter'),
    ...(isHeldAway === undefined ? {} : { serviceProviderAccountIsHeldAway: isHeldAway }),
  });
}

const asksForDeposits = (c: Context) =>
  jsonParam<{ productId?: number[] }>(c, 'searchFilter')?.productId?.includes(PRODUCTS.deposits.productId);

const depositRows = (c: Context): DepositHoldingItem[] =>
  portfolioOfCaller(c).deposits.map(deposit => ({
    serviceProviderAccountId: String(deposit.id),
    serviceProviderAccountNumber: deposit.number,
    instrumentName: DEPOSIT_NAMES[deposit.code],
    instrumentBOSCode: deposit.code,
    totalInvestedAmount: investedIn(deposit),
    maturityAmount: maturityAmountOf(deposit),
    interestRate: deposit.rate,
    depositStartDate: deposit.startDate,
    depositMaturityDate: deposit.maturityDate,
    instrumentCategoryName: 'Deposits',
    isSellAllowed: !deposit.isLocked && deposit.code !== 'Tax Saving_T',
  }));

/** A customer's holdings: totals, folios, and the securities inside. */
export const holdings = new Hono()
  .get('/:accountId/fetchMultipleAggregatedCurrentHoldings', c => {
    const { id } = requireOwner(c, 'accountId');
    return c.json({
      calculatedHoldings: grouped(c, positionsOf(id)),
      goalsInProgress: goalsInProgress(portfolioOf(id)),
    } satisfies AggregatedHoldingsResponse);
  })
  .get('/:accountId/fetchFamilyDashboardHoldings', c => {
    const { id } = requireOwner(c, 'accountId');
    const family = [id, ...membersOf(id)];
    return c.json({
      calculatedHoldings: grouped(c, family.flatMap(positionsOf)),
    } satisfies AggregatedHoldingsResponse);
  })
  .get('/:accountId/fetchHoldings', c =>
    c.json(asksForDeposits(c) ? paginate(c, depositRows(c)) : { data: folioRows(c) }),
  )
  .get('/:accountId/fetchUnderlyingHoldingingAnalytics', c => {
    const goalId = goalOf(c);
    const { orders, deposits } = portfolioOfCaller(c);
    const held = heldNow(orders);
    if (goalId) return c.json(lookThrough(held.filter(holding => holding.goalId === goalId)));
    return c.json(lookThrough(held, sum(deposits.map(investedIn))));
  });
