/*
 * Judges whether a goal has drifted from the model of the customer's risk profile or will miss its
 * target, and works out the orders that correct it. moneyOf collects the goal's holdings and
 * active SIPs for both jobs. alertOf compares their asset shares with the model and projects their
 * value to the goal's end. planFor hands the same data to sipsFor and lumpsumsFor, which return
 * proposals and place nothing themselves. Both measure a fund by its mix, but choose what to sell
 * or stop by its main asset.
 */
import dayjs from 'dayjs';
import type { GoalRebalancingAlert } from '#/bank/goals/types';
import type { GoalRebalancingRequest, ProposedOrder } from '#/features/goals/rebalancing/plan';
import { ORDER_CODES, SELL_PART } from '../codes.ts';
import type { Customer } from '../customers.ts';
import type { Asset, Fund } from '../data/funds.ts';
import { cartOf } from './cart.ts';
import { sum, threeDecimals } from './figures.ts';
import { type Holding, heldNow } from './holdings.ts';
import { isPending } from './orders.ts';
import { PLAN_STATUS, PLAN_TYPE, type Plan } from './plans.ts';
import { type Goal, portfolioOf } from './portfolio.ts';
import { fundFor, modelOf, neededFor } from './proposals.ts';

const { buy, sell } = ORDER_CODES.MODEOFTRANSACTION;
const { normal, systematic } = ORDER_CODES.TRANSACTIONSUBTYPE;
const { fresh, additional } = ORDER_CODES.BSEPURCHASETYPE;
const { monthly } = ORDER_CODES.SYSTEMATICMETHODFREQUENCY;

/**
 * Also the order in which proposals are listed, and the tie-break for a fund's main asset.
 */
const ASSETS: Asset[] = ['Equity', 'Debt', 'Commodities'];

/** Customers without a risk profile count as medium. */
const profileOf = ({ riskProfileId = 3 }: Customer) => riskProfileId;

type Split = Record<Asset, number>;

const splitOf = (amountOf: (asset: Asset) => number) =>
  Object.fromEntries(ASSETS.map(asset => [asset, amountOf(asset)])) as Split;

interface FundAmount {
  fund: Fund;
  amount: number;
}

/**
 * The mix is in per cent: 10,000 in a fund with 65 for equity counts as 6500 of equity. An asset
 * that the mix lacks counts as 0.
 */
const inAsset = (amounts: FundAmount[], asset: Asset) =>
  sum(amounts.map(({ fund, amount }) => (amount * (fund.mix[asset] ?? 0)) / 100));

/**
 * Copies ASSETS before sorting, since sort works in place and the order is used elsewhere.
 */
const mainAsset = ({ mix }: Fund) => [...ASSETS].sort((a, b) => (mix[b] ?? 0) - (mix[a] ?? 0))[0];

const totalAmountOf = (amounts: FundAmount[]) => sum(amounts.map(({ amount }) => amount));

/** How far a goal may differ from its model, or miss its target, before the customer is alerted, as a fraction. */
const TOLERANCE = 0.1;

/**
 * With a model of 0.5 equity, a share of 0.62 deviates and one of 0.58 doesn't. A goal without
 * money doesn't deviate, which also avoids dividing by zero.
 */
const deviates = (amounts: FundAmount[], model: Split) => {
  const total = totalAmountOf(amounts);
  return (
    total > 0 && ASSETS.some(asset => Math.abs(inAsset(amounts, asset) / total - model[asset]) > TOLERANCE)
  );
};

/** The holdings of a goal, and its monthly investments. */
function moneyOf(customer: Customer, goalId: number) {
  const { orders, plans } = portfolioOf(customer.id);
  const holdings = heldNow(orders).filter(holding => holding.goalId === goalId);
  const sips = plans.filter(
    plan => plan.goalId === goalId && plan.type === PLAN_TYPE.sip && plan.status === PLAN_STATUS.active,
  );
  // The holdings and SIPs are returned whole for making orders, and as plain fund amounts for the
  // asset sums.
  return {
    holdings,
    sips,
    held: holdings.map(({ fund, value }) => ({ fund, amount: value })),
    monthly: sips.map(({ fund, amount }) => ({ fund, amount })),
  };
}

/** The alert of a goal: its expected value, and its difference from the model. */
export function alertOf(customer: Customer, goal: Goal): GoalRebalancingAlert {
  const { id: goalId, targetAmount = 0, endDate, isAlertActive = false } = goal;
  const { held, monthly } = moneyOf(customer, goalId);
  const model = modelOf(profileOf(customer));
  const value = totalAmountOf(held);
  const sip = totalAmountOf(monthly);

  // Counts whole months from the start of today, so the time of day can't cost a month. A goal
  // that ends within a month, or has already ended, counts as one month.
  const months = Math.max(dayjs(endDate).diff(dayjs().startOf('day'), 'month'), 1);
  // Just the two growth figures are used from this call, and they don't depend on the target. The
  // second call below asks what the missing part needs.
  const growth = neededFor(profileOf(customer), months, targetAmount);
  // The growth figures are per 10,000 and per 1000. With 109% after a year, 100,000 held becomes
  // 109,000, and a SIP of 1000 adds 12,577, which makes 121,577.
  const valueAtMaturity = Math.round((value * growth.fvLumpsum10k) / 10_000 + (sip * growth.fvSIP1k) / 1000);
  const missing = Math.max(targetAmount - valueAtMaturity, 0);
  const needed = neededFor(profileOf(customer), months, missing);
  const deviationAlert = isAlertActive && deviates(held, model);
  const deviationAlertSIP = isAlertActive && deviates(monthly, model);
  // A target of 1,000,000 raises this alert once more than 100,000 is missing. Without a target
  // nothing is missing, so there is no alert.
  const shortfallAlert = isAlertActive && missing > targetAmount * TOLERANCE;
  return {
    goalId,
    isAlertActive: deviationAlert || deviationAlertSIP || shortfallAlert,
    hasCartRebalancingItems: cartOf(customer).cartItems.some(
      item => item.isRebalancingItem && item.goalId === goalId,
    ),
    hasPendingOrders: portfolioOf(customer.id).orders.some(
      order => order.goalId === goalId && isPending(order),
    ),
    alertData: {
      totalGoalHolding: value,
      totalGoalMonthlySIP: sip,
      goalTargetAmount: targetAmount,
      alertInfo: {
        deviationAlert,
        deviationUrgentAlert: false,
        deviationAlertSIP,
        deviationUrgentAlertSIP: false,
        shortfallAlert,
        shortfallUrgentAlert: false,
        sufficiencyData: {
          goalReachWithCurrentInvestment: targetAmount ? valueAtMaturity / targetAmount : 0,
          lumpsumNeeded: needed.lumpsumNeeded,
          SIPNeeded: needed.monthlySIPNeeded,
          fvLumpsum10k: growth.fvLumpsum10k,
          fvSIP1k: growth.fvSIP1k,
          valueAtMaturity,
        },
      },
    },
  };
}

/**
 * In rupees. A first purchase is one into a fund where the goal has no usable folio yet.
 */
const MIN_AMOUNTS = { firstPurchase: 5000, order: 1000, sip: 500 };
/**
 * 1249 becomes 1200, and 1250 becomes 1300.
 */
const toHundreds = (amount: number) => Math.round(amount / 100) * 100;

const commonFields = (fund: Fund, goal: Goal, folio?: Holding['folio']) => ({
  instrumentId: fund.id,
  instrumentName: fund.name,
  instrumentFullName: fund.fullName,
  goalId: goal.id,
  goal: { type: goal.type, endDate: goal.endDate },
  serviceProviderAccountId: folio?.id,
  folioNumber: folio?.number,
  isHeldAway: Boolean(folio?.brokerType),
});

/**
 * The orders that rebalance the holdings. They sell surplus assets, and buy the missing ones from that and from new
 * money.
 */
function lumpsumsFor(goal: Goal, holdings: Holding[], model: Split, added: number): ProposedOrder[] {
  const held = holdings.map(({ fund, value }) => ({ fund, amount: value }));
  const total = totalAmountOf(held) + added;
  // Positive for a surplus, negative for a lack, measured against the total including the new
  // money. With 70,000 of equity in 100,000, 20,000 added and a share of 0.5, the surplus is
  // 70,000 - 60,000 = 10,000.
  const excess = splitOf(asset => inAsset(held, asset) - model[asset] * total);
  // Without new money, differences under 5% of the total are left alone: 5000 for a total of
  // 100,000. New money lowers the limit to the minimum order, so that it gets spent.
  const worthwhile = Math.max(MIN_AMOUNTS.order, added ? 0 : total * (TOLERANCE / 2));
  return ASSETS.flatMap(asset => {
    if (Math.abs(excess[asset]) < worthwhile) return [];
    if (excess[asset] < 0) {
      const fund = fundFor(asset);
      // Folios held elsewhere are passed over, so the purchase then opens a fresh one.
      const { folio } = holdings.find(one => one.fund === fund && !one.folio.brokerType) ?? {};
      const totalAmount = toHundreds(-excess[asset]);
      if (!folio && totalAmount < MIN_AMOUNTS.firstPurchase) return [];
      return [
        {
          ...commonFields(fund, goal, folio),
          modeOfTransaction: buy,
          sipLumpsum: 'Lumpsum',
          buySell: 'Buy',
          transactionTypeId: folio ? additional : fresh,
          transactionSubType: normal,
          totalAmount,
        },
      ];
    }
    // What is still to be sold. The callback below lowers it from holding to holding, so their
    // order decides which are sold.
    let left = excess[asset];
    const ofAsset = holdings.filter(({ fund }) => mainAsset(fund) === asset);
    const shareOf = ({ fund }: Holding) => fund.mix[asset] ?? 0;
    // The purest funds are sold first, and among equals the largest, which disturbs the other
    // assets least. Sorting in place is harmless here, as filter made a new array.
    return ofAsset
      .sort((a, b) => shareOf(b) - shareOf(a) || b.value - a.value)
      .flatMap(({ fund, folio, value, units }) => {
        // With 12,340 to sell and a first holding worth 8000, that one is sold whole, and the next
        // gives 4300. The cap keeps a sale from exceeding the holding.
        const amount = Math.min(value, toHundreds(left));
        left -= amount;
        if (amount < MIN_AMOUNTS.order) return [];
        // A sale of the whole holding takes its exact units, because dividing the amount by the
        // price could leave a sliver behind.
        return [
          {
            ...commonFields(fund, goal, folio),
            modeOfTransaction: sell,
            sipLumpsum: 'Lumpsum',
            buySell: 'Sell',
            transactionTypeId: SELL_PART,
            transactionSubType: normal,
            totalAmount: amount,
            processUnits: amount === value ? units : threeDecimals(amount / fund.price),
          },
        ];
      });
  });
}

const SIP_DAY = 10;

/** The changes that rebalance the SIPs: some stop, and others start. */
function sipsFor(goal: Goal, sips: Plan[], model: Split, added: number): ProposedOrder[] {
  const wanted = totalAmountOf(sips) + added;
  // On the 4th, the first instalment is on the 10th of this month. From the 10th on, it is a month
  // later.
  const start = dayjs()
    .startOf('day')
    .date(SIP_DAY)
    .add(dayjs().date() < SIP_DAY ? 0 : 1, 'month');
  return ASSETS.flatMap(asset => {
    let running = inAsset(sips, asset);
    // The filter changes running as it goes, so the sort has to come before it: large SIPs are
    // tried first.
    const stopped = sips
      .filter(({ fund }) => mainAsset(fund) === asset)
      .sort((a, b) => b.amount - a.amount)
      .filter(({ amount }) => {
        // A SIP stops if the rest stays at most 500 below the wanted amount. With 5000 wanted and
        // SIPs of 5000 and 3000, stopping the first would leave 3000, so it stays. Stopping the
        // second leaves 5000, so it goes.
        const isTooMuch = running - amount >= model[asset] * wanted - MIN_AMOUNTS.sip;
        if (isTooMuch) running -= amount;
        return isTooMuch;
      })
      .map(
        ({ fund, folio, amount, instalments, day }): ProposedOrder => ({
          ...commonFields(fund, goal, folio),
          modeOfTransaction: sell,
          sipLumpsum: 'SIP',
          buySell: 'Stop SIP',
          isStopSip: true,
          transactionTypeId: SELL_PART,
          transactionSubType: systematic,
          totalAmount: amount,
          frequency: monthly,
          frequencyDay: day,
          transactionCount: instalments,
        }),
      );
    // Must follow the filter above, which has by now taken the stopped SIPs off running. A surplus
    // makes this negative, and the next line then returns just the stops.
    const missing = toHundreds(model[asset] * wanted - running);
    if (missing < MIN_AMOUNTS.sip) return stopped;
    // The new SIP has no folio, and gets at least 12 instalments even if the goal ends sooner.
    return [
      ...stopped,
      {
        ...commonFields(fundFor(asset), goal),
        modeOfTransaction: buy,
        sipLumpsum: 'SIP',
        buySell: 'Start SIP',
        isStopSip: false,
        transactionTypeId: fresh,
        transactionSubType: systematic,
        totalAmount: missing,
        frequency: monthly,
        frequencyDay: SIP_DAY,
        startDateForSip: start.format('YYYY-MM-DD'),
        // One instalment a month, the last one before the goal's end.
        transactionCount: Math.max(Math.ceil(dayjs(goal.endDate).diff(start, 'month', true)), 12),
      },
    ];
  });
}

/**
 * The orders that bring a goal back to its model. The same request always gets the same answer, until something is
 * ordered.
 */
export function planFor(customer: Customer, goal: Goal, request: GoalRebalancingRequest) {
  const { holdings, sips, held } = moneyOf(customer, goal.id);
  const { additionalLumpsumBuy, additionalSIPBuy } = request;
  const model = modelOf(profileOf(customer));
  // Without the new money, so the distribution shows the goal as it is now.
  const total = totalAmountOf(held);
  // The keys are in lower case to match assetClasses in the answer.
  const byName = (share: Split) =>
    Object.fromEntries(ASSETS.map(asset => [asset.toLowerCase(), share[asset]]));
  return {
    rebalancingProcessSuccess: true,
    rebalancingTransactions: [
      ...sipsFor(goal, sips, model, additionalSIPBuy),
      ...lumpsumsFor(goal, holdings, model, additionalLumpsumBuy),
    ],
    lumpsumRebalancingInfo: {
      assetClasses: ASSETS.map(asset => asset.toLowerCase()),
      assetClassNames: ASSETS,
      portfolioAssetDistribution: byName(splitOf(asset => (total ? inAsset(held, asset) / total : 0))),
      modelAssetDistribution: byName(model),
    },
  };
}
