/*
 * Builds the holdings that a customer starts with. seededPortfolio looks up a builder by user id
 * and falls back to emptyPortfolio. Builders write their data as short tuples; holdings, deposit
 * and securities turn these into records, with ids derived from the user id and the position in
 * the list. The held funds come first, since plans and orders are made from them and fundHistory
 * needs both the holdings and the further orders. Dates count from the moment of the call, so the
 * data keeps its age whenever it is built.
 */
import dayjs from 'dayjs';
import { outsideBroker } from '../../src/core/bankConfig.ts';
import { ORDER_CODES } from '../codes.ts';
import { type Deposit, type DepositCode, depositNumber } from '../records/deposits.ts';
import { type Folio, ORDER_STATUS, ORDER_TYPE, type Order } from '../records/orders.ts';
import { PLAN_STATUS } from '../records/plans.ts';
import type { Goal, Portfolio, Security } from '../records/portfolio.ts';
import { depositOptions } from './depositOffers.ts';
import { fundHistory, type Held, monthsAgo, order, planWithOrders } from './fundHistory.ts';
import { type Fund, fundByName, longNamedFunds } from './funds.ts';
import { fundsOfFull } from './fundsOfFull.ts';
import { goalCategories } from './goalCategories.ts';

// Unique ids: those of a customer's goals, folios and deposits start with the customer's id.
const numbered = (userId: number, index: number) => userId * 1000 + index;

/**
 * A negative number gives a past date: goals start at inYears(-3).
 */
const inYears = (years: number) => dayjs().add(years, 'year').format('YYYY-MM-DD');

/** Every account has this collection for holdings without a goal. */
const unmapped = (userId: number): Goal => ({
  id: numbered(userId, 0),
  name: 'Unmapped',
  type: 1,
  startDate: inYears(-3),
});

/**
 * Makes a goal from a default category. The index must be above 0, which belongs to Unmapped, and
 * must match the one that holdings use to refer to this goal.
 */
function goal(userId: number, index: number, kind: string, targetAmount: number, years: number): Goal {
  // The kind has to equal the label of a default category letter for letter. Otherwise nothing is
  // found, and reading category.goalType below throws.
  const category = goalCategories.find(
    ({ isDefault, goalTypeLabel }) => isDefault && goalTypeLabel === kind,
  )!;
  return {
    id: numbered(userId, index),
    name: kind,
    type: category.goalType,
    goalCategoryId: category.id,
    goalCategory: { icon: category.icon },
    targetAmount,
    startDate: inYears(-3),
    endDate: inYears(years),
  };
}

/** Its id is never that of a goal. */
const folio = (userId: number, index: number) => ({
  id: numbered(userId, 300 + index),
  number: `${numbered(userId, index) * 97}/${10 + (index % 90)}`,
});

/**
 * Both month counts are relative: 4 and 18 mean that the deposit began four months ago and has
 * fourteen to go.
 */
type DepositSeed = [
  code: DepositCode,
  amount: number,
  rate: number,
  startedMonthsAgo: number,
  months: number,
];

/**
 * The goal is its index within this customer, not its id, and 0 stands for Unmapped. A fund is
 * given by name, or as an object where it is already at hand.
 */
type HoldingSeed = [
  fund: string | Fund,
  goal: number,
  invested: number,
  value: number,
  brokerType?: Folio['brokerType'],
];

/**
 * Each seed gets a folio of its own, by position, even if the fund repeats. For user 101 the first
 * one has id 101301 and number 9797097/11, from 101001 * 97 and 10 + 1.
 */
const holdings = (userId: number, seeds: HoldingSeed[]): Held[] =>
  seeds.map(([fund, goalIndex, invested, value, brokerType], index) => ({
    fund: typeof fund === 'string' ? fundByName(fund) : fund,
    goalId: numbered(userId, goalIndex),
    folio: { ...folio(userId, index + 1), brokerType },
    invested,
    value,
  }));

/** What happens to a deposit's money at maturity, in one of the bank's own phrases. */
function instructionOf(code: DepositCode, payout?: string) {
  const instructions = depositOptions.DEPOSITDETAILSACTIONONMATURITY;
  // This comes before the payout check, so an RD_C pays into the account at maturity whatever its
  // payout is.
  if (code === 'RD_C') return instructions.maturityToAccount.label;
  // With a payout the interest leaves the deposit along the way, so just the principal is renewed;
  // without one, both are.
  return instructions[payout ? 'renewPrincipal' : 'renewPrincipalAndInterest'].label;
}

/** A deposit that started some months ago. The last number is its tenure in months. */
const deposit = (
  userId: number,
  index: number,
  [code, amount, rate, startedMonthsAgo, months]: DepositSeed,
  more: Partial<Deposit> = {},
): Deposit => {
  const id = numbered(userId, 500 + index);
  // dayjs objects don't change, so adding the tenure below leaves this start date as it is.
  const start = dayjs().subtract(startedMonthsAgo, 'month');
  // The spread of more comes last, so a caller can replace any field worked out here, including
  // the instruction.
  return {
    id,
    number: depositNumber(id),
    code,
    amount,
    rate,
    startDate: start.format('YYYY-MM-DD'),
    maturityDate: start.add(months, 'month').format('YYYY-MM-DD'),
    instruction: instructionOf(code, more.payout),
    ...more,
  };
};

type SecuritySeed = [name: string, invested: number, value: number, more?: Partial<Security>];

/**
 * Positions count from 0 here, unlike those of folios and deposits, so the first security of user
 * 101 has id 101600.
 */
const securities = (userId: number, seeds: SecuritySeed[]): Security[] =>
  seeds.map(([name, invested, value, more], index) => ({
    id: numbered(userId, 600 + index),
    name,
    invested,
    value,
    ...more,
  }));

/**
 * The base that other builders spread first and then override, and the whole portfolio of a user
 * without a builder. Its account number contains the user id: 50100001064821 for user 106.
 */
const emptyPortfolio = (userId: number): Portfolio => ({
  goals: [unmapped(userId)],
  deposits: [],
  orders: [],
  plans: [],
  account: { bankBalance: 25_000, bankAccountNo: `5010000${userId}4821` },
});

/**
 * Orders and plans aren't set in this builder: they come with the spread of fundsOfFull, which
 * works from the same held list. Deposits, securities and the account follow that spread and would
 * replace any of its own.
 */
function full(userId: number): Portfolio {
  // These indexes tie the holdings to the goals below. No holding in the list belongs to study;
  // its goal id is passed to fundsOfFull instead.
  const [car, home, retirement, study] = [1, 2, 3, 4];
  // Mid Cap appears twice for the same goal, as the 5th and the 11th seed. Their folios differ,
  // 101305 and 101311 for user 101, so the sold one stays apart from the one still held.
  const held = holdings(userId, [
    ['Bluechip', car, 160_000, 215_806.37],
    ['Corporate Bond', car, 85_000, 92_903.12],
    ['Flexi Cap', home, 110_000, 134_977.48],
    ['Balanced Advantage', home, 140_000, 154_147.26],
    ['Mid Cap', retirement, 118_000, 169_561.81],
    ['Small Cap', retirement, 101_000, 92_487.93],
    ['Gilt', retirement, 71_000, 77_870.64],
    ['Gold', retirement, 24_000, 30_829.35],
    ['ELSS', 0, 50_000, 61_658.72],
    ['Liquid', 0, 79_000, 82_317.58],
    // Completely sold.
    ['Mid Cap', retirement, 0, 0],
    // Held elsewhere.
    ['Flexi Cap', home, 40_000, 50_012.43, outsideBroker],
    ['Gilt', retirement, 60_000, 65_986.62, 'XKA'],
    ['Corporate Bond', car, 13_500, 14_986.27, outsideBroker],
    ['Liquid', 0, 40_000, 41_014.86, outsideBroker],
  ]);
  return {
    goals: [
      unmapped(userId),
      goal(userId, car, 'Dream Car', 300_000, 1),
      { ...goal(userId, home, 'Dream Home', 5_000_000, 7), isAlertActive: true },
      goal(userId, retirement, 'Golden Years', 20_000_000, 21),
      { ...goal(userId, study, 'Study Abroad', 4_000_000, 12), isAlertActive: true },
    ],
    ...fundsOfFull(userId, held, numbered(userId, study)),
    deposits: [
      deposit(userId, 1, ['FD_C', 150_000, 7.25, 4, 18], { nominee: 'Deepa Raghunathan' }),
      deposit(userId, 2, ['RD_C', 5_000, 6.5, 11, 24], { nominee: 'Deepa Raghunathan' }),
      deposit(userId, 3, ['Tax Saving_T', 150_000, 7.1, 14, 60]),
      deposit(userId, 4, ['FD_S', 60_000, 7.5, 8, 35], { payout: 'QIP' }),
      deposit(userId, 5, ['FD_C', 25_000, 7, 2, 55], { isJoint: true, payout: 'MIP' }),
      // Matured, but not paid out yet.
      deposit(userId, 6, ['FD_C', 15_000, 6.8, 12, 12]),
    ],
    securities: securities(userId, [
      ['Sagarmatha Bank Ltd', 82_000, 104_310],
      ['Navratna Motors Ltd', 56_000, 49_875, { account: 1, balance: 'Pledged Balance' }],
      ['7.18% Government of India 2033', 100_000, 101_240, { kind: 'OT', units: 1000 }],
    ]),
    account: { bankBalance: 184_250.5, bankAccountNo: '50100101004821' },
  };
}

/** A few funds and one goal. */
function modest(userId: number, bluechipUnits = 900): Portfolio {
  // Each Bluechip unit was bought at 100 and is worth 125, less 13.63 on the total. The default of
  // 900 units gives 90,000 invested and a value of 112,486.37.
  const held = holdings(userId, [
    ['Bluechip', 1, bluechipUnits * 100, bluechipUnits * 125 - 13.63],
    ['Balanced Advantage', 1, 60_000, 66_148.91],
    ['Liquid', 0, 25_000, 25_939.72],
  ]);
  // Six purchases and these instalments make 25 orders.
  const { plan, orders } = planWithOrders(numbered(userId, 700), {
    from: held[1],
    amount: 1_500,
    day: 10,
    done: 19,
    total: 19,
    status: PLAN_STATUS.expired,
    monthsWithoutInstalment: 3,
  });
  // The plan and its instalments have to go in together: the plan into plans, its orders through
  // fundHistory, which joins them with the purchases of the holdings.
  return {
    ...emptyPortfolio(userId),
    goals: [unmapped(userId), goal(userId, 1, 'Wealth Creation', 1_000_000, 6)],
    plans: [plan],
    orders: fundHistory(userId, held, orders),
    account: { bankBalance: 42_310, bankAccountNo: `5010000${userId}4821` },
  };
}

/** Holdings that can be sold, and some that can't, for various reasons. */
function seller(userId: number): Portfolio {
  const [home, study] = [1, 2];
  // The first three seeds are one fund in different places: without a goal, for home and for
  // study. Code below picks holdings by position, so new seeds belong at the end.
  const held = holdings(userId, [
    ['Northstar Bluechip', 0, 2_000, 2_500],
    ['Northstar Bluechip', home, 3_000, 3_750],
    ['Northstar Bluechip', study, 90_000, 125_000],
    ['Northstar Flexi Cap', study, 30_000, 40_000],
    ['ELSS', 0, 20_000, 21_400],
    ['Gold', 0, 10_000, 12_500],
    ['Series 1', study, 4_000, 5_000],
    ['Series 2', study, 4_000, 5_000],
  ]);
  const flexiCap = held[3];
  // Puts the first two holdings into one folio, so that it is split between Unmapped and home,
  // while the third keeps its own. It has to happen before fundHistory receives the list.
  held[1].folio = held[0].folio;
  // Makes a redemption of Flexi Cap that is still at the initiated stage. One of the two below
  // asks for an amount of 500, the other for 2.5 units.
  const sale = (more: Partial<Order>) =>
    order(flexiCap, ORDER_TYPE.redemption, monthsAgo(0, '00:05:00'), {
      status: ORDER_STATUS.initiated,
      ...more,
    });
  return {
    ...emptyPortfolio(userId),
    goals: [
      unmapped(userId),
      { ...goal(userId, home, 'Dream Home', 5_000_000, 7), isAlertActive: true },
      { ...goal(userId, study, 'Study Abroad', 4_000_000, 12), isAlertActive: true },
    ],
    orders: fundHistory(userId, held, [sale({ amount: 500 }), sale({ units: 2.5 })]),
    account: { bankBalance: 68_420.75, bankAccountNo: `5010000${userId}4821` },
  };
}

/** Goals that need rebalancing, for different reasons and at different steps. */
function rebalanced(userId: number): Portfolio {
  // Each goal is named after its situation. The holdings, the cart, the pending orders and the
  // goals below all refer to these indexes, so a change here has to fit all four.
  const [both, short, astray, inCart, ordered, inBoth, small] = [1, 2, 3, 4, 5, 6, 7];
  // The goal called small holds 8,000 of a target of 8,500, and astray 900,000 of 1,000,000. Three
  // seeds add up to 1,000,000 for short. Positions matter: the plan and the pending orders below
  // take their holdings by number.
  const held = holdings(userId, [
    ['Northstar Bluechip', both, 320_000, 400_000],
    ['Northstar Bluechip', short, 400_000, 500_000],
    ['Corporate Bond', short, 360_000, 400_000],
    ['Harbour Gold', short, 80_000, 100_000],
    ['Mid Cap', astray, 700_000, 900_000],
    ['Flexi Cap', inCart, 160_000, 200_000],
    ['Gilt', ordered, 180_000, 200_000],
    ['Small Cap', inBoth, 110_000, 100_000],
    ['Gilt', small, 7_500, 8_000],
    ['ELSS', 0, 50_000, 60_000],
    ['Northstar Bluechip', 0, 2_300, 2_500.75],
    ['Corporate Bond', 0, 950, 999.98],
    ['Bluechip', both, 40_000, 50_000, outsideBroker],
  ]);
  // A running plan for the goal called both, with 6 of 60 instalments done. Its orders must reach
  // fundHistory too, or the plan would claim instalments that no order shows.
  const sip = planWithOrders(numbered(userId, 700), {
    from: held[0],
    amount: 6_000,
    day: 10,
    done: 6,
    total: 60,
  });
  // A cart item for 40,000 of Corporate Bond, whichever goal it is for. Neither inCart nor inBoth
  // holds that fund yet, hence the code for a fresh purchase.
  const bondFor = (goalNumber: number) => ({
    instrumentId: fundByName('Corporate Bond').id,
    goalId: numbered(userId, goalNumber),
    transactionTypeId: ORDER_CODES.BSEPURCHASETYPE.fresh,
    transactionSubType: ORDER_CODES.TRANSACTIONSUBTYPE.normal,
    totalAmount: 40_000,
    isRebalancingItem: true,
  });
  // A purchase of 5,000 that is still initiated. It is used for held[6], the Gilt of ordered, and
  // held[7], the Small Cap of inBoth, which so has both an order and a cart item.
  const pendingOrder = (one: Held) =>
    order(one, ORDER_TYPE.additionalPurchase, monthsAgo(0, '00:05:00'), {
      amount: 5_000,
      status: ORDER_STATUS.initiated,
    });
  const monitoredGoal = (
    ...seed: [kind: string, index: number, targetAmount: number, years: number]
  ): Goal => {
    // The kind comes first here and the index second, the reverse of what goal expects.
    const [kind, index, targetAmount, years] = seed;
    return { ...goal(userId, index, kind, targetAmount, years), isAlertActive: true };
  };
  return {
    ...emptyPortfolio(userId),
    goals: [
      { ...unmapped(userId), isAlertActive: true },
      monitoredGoal('Dream Home', both, 5_000_000, 10),
      // It will only reach 62 % of its target.
      monitoredGoal('Golden Years', short, 5_875_000, 15),
      monitoredGoal('Wealth Creation', astray, 1_000_000, 5),
      monitoredGoal('Study Abroad', inCart, 2_000_000, 8),
      monitoredGoal('Ideal Wedding', ordered, 1_500_000, 6),
      monitoredGoal('Exotic Vacation', inBoth, 400_000, 3),
      monitoredGoal('Dream Car', small, 8_500, 2),
    ],
    plans: [sip.plan],
    orders: fundHistory(userId, held, [...sip.orders, pendingOrder(held[6]), pendingOrder(held[7])]),
    inCart: [bondFor(inCart), bondFor(inBoth)],
    account: { bankBalance: 250_000, bankAccountNo: `5010000${userId}4821` },
  };
}

/** Long lists, long names, amounts with ten digits, and 2,000 orders. */
function big(userId: number): Portfolio {
  // One number stands for a goal, its holding and a deposit alike. 200 is the most that fits:
  // folio ids then end at 500 within the user's range, and deposit ids begin at 501.
  const numbers = Array.from({ length: 200 }, (_, index) => index + 1);
  const kinds = goalCategories.filter(({ isDefault, goalType }) => isDefault && goalType < 10);
  // A few are very large, so that the totals have ten digits too, but no more.
  const amountFor = (number: number, amount: number) =>
    number <= 5 ? amount : Math.round(amount / 80) + number * 1_001;
  // Every seventh goal has a smaller target, which its holding exceeds: goal 7 aims for 7,507,007
  // and holds 15,439,106. The others stay below theirs; goal 1 aims for 9,876,543,210 and holds
  // 1,234,567,890.
  const goals = numbers.map(number => {
    // The remainder runs through the kinds in turn. The plain kind goes to goal, which looks up
    // the category by it; the long name replaces it afterwards.
    const kind = kinds[number % kinds.length].goalTypeLabel!;
    return {
      ...goal(
        userId,
        number,
        kind,
        amountFor(number, number % 7 ? 9_876_543_210 : 600_000_000),
        1 + (number % 25),
      ),
      name: number % 3 ? `${kind} for Venkatanarasimharajuvaripeta Subrahmanyeshwari ${number}` : kind,
      isAlertActive: number % 4 === 0,
    };
  });
  const seeds = numbers.map((number): HoldingSeed => {
    // The invested amount follows the fund's growth. With a negative growth more was invested than
    // the holding is worth, 1,402,345,678 against 1,234,567,890 for the first five, so that the
    // holding shows a loss as its fund does.
    const isLoss = longNamedFunds[number - 1].growth < 0;
    return [
      longNamedFunds[number - 1],
      number,
      amountFor(number, isLoss ? 1_402_345_678 : 1_012_345_678),
      amountFor(number, 1_234_567_890),
    ];
  });
  const held = holdings(userId, seeds);
  // Eight further purchases for each of the 200 holdings make 1,600 orders, the remaining 400
  // being two for each holding. They lie 2, 5 and so on up to 23 months back, each for a twentieth
  // of the invested amount.
  const later = held.flatMap(one =>
    Array.from({ length: 8 }, (_, index) =>
      order(one, ORDER_TYPE.additionalPurchase, monthsAgo(2 + index * 3), {
        amount: Math.round(one.invested / 20),
      }),
    ),
  );
  // The deposits started at most 29 months ago and run for 36, so none has matured.
  return {
    ...emptyPortfolio(userId),
    goals: [unmapped(userId), ...goals],
    orders: fundHistory(userId, held, later),
    deposits: numbers.map(number =>
      deposit(userId, number, ['FD_C', amountFor(number, 1_000_000_000), 7.1, number % 30, 36]),
    ),
    securities: securities(userId, [['Sagarmatha Bank Ltd', 6_543_210_987, 9_876_543_210.99]]),
    account: { bankBalance: 9_876_543_210.99, bankAccountNo: '50100108004821' },
  };
}

/** Each of the first deposits behaves differently when it is broken. The others fill the list. */
const manyDeposits = (userId: number): Portfolio => ({
  ...emptyPortfolio(userId),
  deposits: Array.from({ length: 65 }, (_, index) => {
    // Every fifth deposit is an RD_C, starting with the fifth, which is also the one with too many
    // codes.
    const code = index % 5 === 4 ? 'RD_C' : 'FD_C';
    // From the seventh deposit on WITHDRAWALS has no entry, and the undefined makes deposit use
    // its empty default.
    return deposit(
      userId,
      index + 1,
      [code, 10_000 + index * 1_000, 7.1, index % 12, 24],
      WITHDRAWALS[index],
    );
  }),
  account: { bankBalance: 5_000, bankAccountNo: `5010000${userId}4821` },
});

/**
 * Matched to deposits by position: the first entry belongs to the deposit with index 1. An entry
 * inserted here moves the later behaviours to other deposits.
 */
const WITHDRAWALS: Partial<Deposit>[] = [
  { withdrawal: 'by e-mail only' },
  { withdrawal: 'no contact' },
  { withdrawal: 'without a code' },
  { withdrawal: 'refused' },
  { withdrawal: 'too many codes' },
  { isLocked: true },
];

/**
 * Holds functions and not finished portfolios, so each lookup builds new objects with dates
 * counted from that moment.
 */
const PORTFOLIOS: Record<number, (userId: number) => Portfolio> = {
  101: full,
  // The account is replaced as a whole: a null balance with a message, and no account number. The
  // holdings stay as in modest.
  105: userId => ({
    ...modest(userId),
    account: {
      bankBalance: null,
      ErrorMsg: 'Your bank account could not be reached. Please try again later.',
    },
  }),
  106: userId => modest(userId),
  107: userId => modest(userId),
  108: big,
  109: manyDeposits,
  120: seller,
  121: rebalanced,
  130: userId => modest(userId),
  131: userId => modest(userId),
  132: userId => modest(userId),
  133: userId => modest(userId),
  134: userId => ({
    ...modest(userId),
    account: { bankBalance: 5000, bankAccountNo: `5010000${userId}4821` },
  }),
  // SIGNUP-3 has no savings account.
  303: userId => ({ ...emptyPortfolio(userId), account: {} }),
  // For FULL's family. The third member has nothing.
  601: userId => modest(userId, 400),
  602: userId => modest(userId, 750),
};

/** A customer's initial holdings. */
export const seededPortfolio = (userId: number): Portfolio => (PORTFOLIOS[userId] ?? emptyPortfolio)(userId);
