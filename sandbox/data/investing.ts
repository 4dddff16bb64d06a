import type { BusinessDay, FundHouse, GoalCategory, RiskProfile } from '#/core/types';

const COLOURS = ['#1c3fca', '#f06338', '#188f73', '#7454f2', '#c2961d', '#174a8e'];

const svg = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">${content}</svg>`;

/** A fund house's mark: its hills, in its own colour. */
const logo = (place: number) => {
  const colour = COLOURS[place % COLOURS.length];
  const turn = (place * 40) % 360;
  return svg(
    40,
    `<circle cx="20" cy="20" r="20" fill="${colour}"/><g fill="#fff" transform="rotate(${turn} 20 20)"><path d="M8 27 18 12l5 8z"/><path d="m19 27 7-10 7 10z" opacity=".6"/></g>`,
  );
};

export const fundHouses: FundHouse[] = [
  'Northstar Mutual Fund',
  'Aravalli Mutual Fund',
  'Banyan Mutual Fund',
  'Coromandel Mutual Fund',
  'Deccan Mutual Fund',
  'Everest Peak Mutual Fund',
  'Godavari Mutual Fund',
  'Harbour Mutual Fund',
  'Indigo Sky Mutual Fund',
  'Konark Mutual Fund',
  'Monsoon Mutual Fund',
  'Veltra Mutual Fund',
].map((name, place) => ({ id: place + 1, name, logo: logo(place), status: 1 }));

export const instrumentCategories = ['Equity', 'Debt', 'Hybrid', 'Index', 'Gold', 'Liquid'].map(
  (name, place) => ({
    id: place + 1,
    name,
  }),
);

/** From the most careful to the boldest; the bank also has their names in Hindi. */
const PROFILES: [name: string, hindi: string, description: string, maxScore: number][] = [
  ['Conservative', 'सतर्क', 'Keeps what you have: mostly debt funds, small but steady returns.', 20],
  [
    'Moderately Conservative',
    'थोड़ा सतर्क',
    'Mostly debt funds, with some equity to stay ahead of prices.',
    40,
  ],
  ['Balanced', 'संतुलित', 'Equity and debt in equal parts, for five years and longer.', 60],
  ['Moderately Aggressive', 'थोड़ा साहसी', 'Mostly equity funds, for those who can wait out a weak year.', 80],
  ['Aggressive', 'साहसी', 'Nearly all equity funds: high returns, and falls to live through.', 100],
];

export const riskProfiles = (isHindi: boolean): RiskProfile[] =>
  PROFILES.map(([name, hindi, description, maxScore], place) => ({
    id: place + 1,
    name: isHindi ? hindi : name,
    description,
    minScore: maxScore - 19,
    maxScore,
  }));

/** The kinds of goals, each with the goals that belong to it; a type's first one stands for it. */
const GOALS: [
  type: number,
  label: string,
  picture: string,
  entries: [name: string, amount: number, months: number][],
][] = [
  [
    2,
    'Dream Car',
    'M6 22h28v8H6zM11 22l4-8h11l5 8M13 33a3 3 0 1 0 0-6 3 3 0 0 0 0 6zm15 0a3 3 0 1 0 0-6 3 3 0 0 0 0 6z',
    [
      ['Dream Car', 1_000_000, 60],
      ['Hatchback', 700_000, 48],
      ['Sedan', 1_400_000, 60],
    ],
  ],
  [
    3,
    'Dream Home',
    'M6 20 20 8l14 12M10 18v15h20V18M17 33V23h6v10',
    [
      ['Dream Home', 5_000_000, 120],
      ['Down payment', 1_500_000, 60],
    ],
  ],
  [
    4,
    'Study Abroad',
    'M4 16l16-7 16 7-16 7zM11 20v8c5 4 13 4 18 0v-8M36 16v9',
    [
      ['Study Abroad', 4_000_000, 144],
      ['School fees', 1_000_000, 60],
    ],
  ],
  [
    5,
    'Ideal Wedding',
    'M15 32a8 8 0 1 0 0-16 8 8 0 0 0 0 16zm10 0a8 8 0 1 0 0-16 8 8 0 0 0 0 16zM20 8v6',
    [['Ideal Wedding', 2_500_000, 84]],
  ],
  [
    6,
    'Exotic Vacation',
    'M6 33h28M20 33V14M7 20c2-8 8-11 13-11s11 3 13 11z',
    [
      ['Exotic Vacation', 400_000, 24],
      ['Weekend trips', 150_000, 12],
    ],
  ],
  [
    7,
    'Golden Years',
    'M20 33V19M20 19c-8 0-10-6-10-10 6 0 10 4 10 10zm0 3c7 0 9-5 9-9-5 0-9 4-9 9zM12 33h16',
    [['Golden Years', 20_000_000, 240]],
  ],
  [
    8,
    'Wealth Creation',
    'M7 32h26M11 32V22M18 32V16M25 32v-8M32 32V9M9 15l8-6 7 6 9-9',
    [['Wealth Creation', 1_000_000, 60]],
  ],
  [
    10,
    'Customised Goal',
    'M20 33a13 13 0 1 0 0-26 13 13 0 0 0 0 26zm0-7a6 6 0 1 0 0-12 6 6 0 0 0 0 12z',
    [['Customised Goal', 500_000, 36]],
  ],
  [
    11,
    'Nestora for Her',
    'M20 24a8 8 0 1 0 0-16 8 8 0 0 0 0 16zM20 24v10M15 30h10',
    [['Nestora for Her', 1_000_000, 60]],
  ],
];

const drawing = (path: string, colour: string) =>
  svg(
    40,
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

export const goalCategories: GoalCategory[] = GOALS.flatMap(([goalType, goalTypeLabel, picture, entries]) =>
  entries.map(([category, targetAmount, tenureInMonth], place) => ({
    id: goalType * 10 + place,
    goalType,
    goalTypeLabel,
    category,
    isDefault: place === 0,
    icon: drawing(picture, '#1c3fca'),
    discoverIcon: drawing(picture, '#ffffff'),
    targetAmount,
    tenureInMonth,
    sequence: goalType * 10 + place,
  })),
);

const DAY = 86_400_000;
const isWeekend = (date: Date) => date.getUTCDay() % 6 === 0;

/** The exchange rests at weekends. A month back, a year ahead. */
export const businessCalendar = (): BusinessDay[] =>
  Array.from({ length: 396 }, (_, day) => new Date(Date.now() + (day - 30) * DAY)).map(date => ({
    date: date.toISOString().slice(0, 10),
    businessDayEquity: !isWeekend(date),
  }));
