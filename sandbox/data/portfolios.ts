import dayjs from 'dayjs';
import type { Deposit, FundHolding, Goal, PendingOrder, Plan, Portfolio, Security } from '../portfolio.ts';
import { type Fund, fundNamed, funds } from './funds.ts';
import { goalCategories } from './goalCategories.ts';

// A customer's numbers: goals, folios and deposits start with the customer's own.
const numbered = (userId: number, place: number) => userId * 1000 + place;

const inYears = (years: number) => dayjs().add(years, 'year').format('YYYY-MM-DD');

/** Every account has this one: it collects what belongs to no goal. */
const unmapped = (userId: number): Goal => ({
  id: numbered(userId, 0),
  name: 'Unmapped',
  type: 1,
  startDate: inYears(-3),
});

function goal(userId: number, place: number, kind: string, targetAmount: number, years: number): Goal {
  const category = goalCategories.find(
    ({ isDefault, goalTypeLabel }) => isDefault && goalTypeLabel === kind,
  )!;
  return {
    id: numbered(userId, place),
    name: kind,
    type: category.goalType,
    goalCategoryId: category.id,
    goalCategory: { icon: category.icon },
    targetAmount,
    startDate: inYears(-3),
    endDate: inYears(years),
  };
}

const folio = (userId: number, place: number) => ({
  id: numbered(userId, place),
  number: `${numbered(userId, place) * 97}/${10 + (place % 90)}`,
});

type HoldingSeed = [fund: string | Fund, goal: number, invested: number, value: number, xirr: number];

const holdings = (userId: number, seeds: HoldingSeed[]): FundHolding[] =>
  seeds.map(([fund, goalPlace, invested, value, xirr], place) => ({
    fund: typeof fund === 'string' ? fundNamed(fund) : fund,
    goalId: numbered(userId, goalPlace),
    folio: folio(userId, place + 1),
    invested,
    value,
    xirr,
  }));

const deposit = (
  userId: number,
  place: number,
  name: string,
  invested: number,
  rate: number,
  years: number,
): Deposit => ({
  id: numbered(userId, 500 + place),
  name,
  invested,
  // Interest is added every quarter.
  maturityAmount: Math.round(invested * (1 + rate / 400) ** (years * 4)),
  maturityDate: inYears(years),
});

const securities = (userId: number, seeds: [name: string, invested: number, value: number][]): Security[] =>
  seeds.map(([name, invested, value], place) => ({
    id: numbered(userId, 600 + place),
    name,
    invested,
    value,
  }));

const nothing = (userId: number): Portfolio => ({
  goals: [unmapped(userId)],
  funds: [],
  deposits: [],
  plans: [],
  orders: [],
  account: { bankBalance: null, bankAccountNo: `501000${userId}4821` },
  children: [],
  parents: [],
  requests: [],
});

/** SIPs in every state, whatever the date: the 5th is always still to come, the others lie around today. */
function plansAroundToday(userId: number, held: FundHolding[]): Plan[] {
  const today = dayjs().date();
  const free = Array.from({ length: 28 }, (_, index) => index + 1).filter(day => day !== 5 && day !== today);
  free.sort((a, b) => Math.abs(a - today) - Math.abs(b - today));
  // On the first and last days of a month one side has no day left; the other lends one.
  const take = (isWanted: (day: number) => boolean) =>
    free.splice(Math.max(free.findIndex(isWanted), 0), 1)[0];
  const failed = take(day => day < today);
  const paid = take(day => day < today);
  const upcoming = take(day => day > today);
  const paused = take(day => day > today);
  const transfer = take(day => day > today);

  const plan = (
    place: number,
    day: number,
    amount: number,
    orderStatus: number,
    more: Partial<Plan> = {},
  ): Plan => ({
    type: 1,
    fund: held[place].fund,
    amount,
    day,
    status: 2,
    goalId: held[place].goalId,
    folioNumber: held[place].folio.number,
    firstExecutionDate: dayjs().subtract(1, 'year').date(day).format('YYYY-MM-DD'),
    orderStatus,
    ...more,
  });
  const isNew = { folioNumber: undefined, firstExecutionDate: dayjs().date(5).format('YYYY-MM-DD') };
  return [
    plan(4, 5, 2_500, 11, { ...isNew, goalId: numbered(userId, 3) }),
    plan(2, 5, 5_000, 1),
    plan(0, paid, 10_000, 3),
    plan(4, paid, 3_000, 3),
    plan(5, failed, 2_000, 7),
    plan(6, upcoming, 7_500, 0),
    plan(3, paused, 4_000, 0, { status: 3 }),
    plan(9, transfer, 6_000, 0, { type: 2, toFund: fundNamed('Flexi Cap') }),
    plan(1, transfer, 1_500, 0, { type: 3 }),
  ];
}

function full(userId: number): Portfolio {
  const [car, home, retirement, study] = [1, 2, 3, 4];
  const held = holdings(userId, [
    ['Bluechip', car, 160_000, 215_806, 14.82],
    ['Corporate Bond', car, 98_500, 107_903, 7.1],
    ['Flexi Cap', home, 150_000, 184_977, 12.46],
    ['Balanced Advantage', home, 140_000, 154_147, 9.2],
    ['Mid Cap', retirement, 118_000, 169_562, 18.05],
    ['Small Cap', retirement, 101_000, 92_488, -5.64],
    ['Gilt', retirement, 131_000, 143_871, 6.85],
    ['Gold', retirement, 24_000, 30_829, 13.3],
    ['ELSS', 0, 50_000, 61_659, 11.72],
    ['Liquid', 0, 119_000, 123_318, 6.4],
  ]);
  const orders: PendingOrder[] = [
    { side: 'buy', fund: fundNamed('Flexi Cap'), goalId: numbered(userId, study), amount: 25_000 },
    { side: 'buy', fund: fundNamed('Mid Cap'), goalId: numbered(userId, study), amount: 15_000 },
    { side: 'sell', fund: fundNamed('Liquid'), goalId: numbered(userId, 0), amount: 10_000 },
  ];
  return {
    goals: [
      unmapped(userId),
      goal(userId, car, 'Dream Car', 300_000, 1),
      { ...goal(userId, home, 'Dream Home', 5_000_000, 7), isAlertActive: true },
      goal(userId, retirement, 'Golden Years', 20_000_000, 21),
      goal(userId, study, 'Study Abroad', 4_000_000, 12),
    ],
    funds: held,
    deposits: [
      deposit(userId, 1, 'Fixed Deposit', 250_000, 7.1, 2),
      deposit(userId, 2, 'Tax Saving Fixed Deposit', 150_000, 6.9, 5),
      deposit(userId, 3, 'Recurring Deposit', 60_000, 6.5, 1),
    ],
    securities: securities(userId, [
      ['Sagarmatha Bank Ltd', 82_000, 104_310],
      ['Navratna Motors Ltd', 56_000, 49_875],
      ['7.18% Government of India 2033', 100_000, 101_240],
    ]),
    plans: plansAroundToday(userId, held),
    orders,
    account: { bankBalance: 184_250.5, bankAccountNo: '50100101004821' },
    children: relatives.map(({ id }) => id),
    parents: [],
    requests: [{ parentId: 401, parentAppUser: { name: 'Savitri Raghunathan' } }],
  };
}

/** A few funds and one goal. */
function modest(userId: number, bluechipUnits = 900): Portfolio {
  const held = holdings(userId, [
    ['Bluechip', 1, bluechipUnits * 100, bluechipUnits * 125, 11.9],
    ['Balanced Advantage', 1, 60_000, 66_135, 8.7],
    ['Liquid', 0, 25_000, 25_940, 6.3],
  ]);
  return {
    ...nothing(userId),
    goals: [unmapped(userId), goal(userId, 1, 'Wealth Creation', 1_000_000, 6)],
    funds: held,
    account: { bankBalance: 42_310, bankAccountNo: `501000${userId}4821` },
  };
}

/** Long lists, long names, amounts of ten digits. */
function big(userId: number): Portfolio {
  const places = Array.from({ length: 200 }, (_, index) => index + 1);
  const kinds = goalCategories.filter(({ isDefault, goalType }) => isDefault && goalType < 10);
  // A few are huge, so that the totals too have ten digits and no more.
  const sized = (place: number, amount: number) =>
    place <= 5 ? amount : Math.round(amount / 80) + place * 1_001;
  const goals = places.map(place => {
    const kind = kinds[place % kinds.length].goalTypeLabel!;
    return {
      ...goal(userId, place, kind, sized(place, place % 7 ? 9_876_543_210 : 600_000_000), 1 + (place % 25)),
      name: place % 3 ? `${kind} for Venkatanarasimharajuvaripeta Subrahmanyeshwari ${place}` : kind,
      isAlertActive: place % 4 === 0,
    };
  });
  const seeds = places.map((place): HoldingSeed => {
    const fund = funds[place % funds.length];
    const name = `${fund.name} Series ${place}`;
    const fullName = `${name} - Direct Plan - Reinvestment of Income Distribution cum Capital Withdrawal Option`;
    const isLoss = place % 6 === 0;
    return [
      { ...fund, id: 20_000 + place, name, fullName },
      place,
      sized(place, isLoss ? 1_402_345_678 : 1_012_345_678),
      sized(place, 1_234_567_890),
      isLoss ? -7.35 : 11.2,
    ];
  });
  return {
    ...nothing(userId),
    goals: [unmapped(userId), ...goals],
    funds: holdings(userId, seeds),
    deposits: places.map(place =>
      deposit(userId, place, 'Fixed Deposit', sized(place, 1_000_000_000), 7.1, 3),
    ),
    securities: securities(userId, [['Sagarmatha Bank Ltd', 6_543_210_987, 9_876_543_210.99]]),
    account: { bankBalance: 9_876_543_210.99, bankAccountNo: '50100108004821' },
  };
}

/** People of FULL's family, whose holdings FULL may see. They don't sign in. */
export const relatives = [
  { id: 301, name: 'Vikram Raghunathan' },
  { id: 302, name: 'Ishaan Raghunathan' },
  { id: 303, name: 'Meenakshi Sundareswaran Raghunathan' },
];

const PORTFOLIOS: Record<number, (userId: number) => Portfolio> = {
  101: full,
  105: userId => ({
    ...modest(userId),
    account: {
      bankBalance: null,
      ErrorMsg: 'Your bank account could not be reached. Please try again later.',
    },
    requests: [
      { parentId: 402, parentAppUser: { name: 'Zoya Sheikh' } },
      { parentId: 403, parentAppUser: { name: 'Farhan Sheikh' } },
    ],
  }),
  106: userId => modest(userId),
  107: userId => modest(userId),
  108: big,
  ...Object.fromEntries(relatives.map(({ id }, place) => [id, () => modest(id, 400 + place * 350)])),
};

/** What a customer has on a fresh day. */
export const seededPortfolio = (userId: number): Portfolio => (PORTFOLIOS[userId] ?? nothing)(userId);
