/*
 * Flattens a table of goal kinds into one list of categories. Each kind first gives a default
 * category with its own name, then one for each of its goals. Ids and sequence are computed from
 * the kind's number and the position, so the order of the goals in the table is also their order
 * in the app's data.
 */
import type { GoalCategory } from '#/core/types';
import { womensGoalType } from '../../src/core/bankConfig.ts';
import { picture } from '../pictures.ts';

/**
 * The months are the time until the target is reached: a sedan is 1,400,000 in 48 months. A kind
 * begins with the same three items, so they can be reused as its own row.
 */
type Row = [name: string, targetAmount: number, months: number];

/** The kinds of goals, with their categories. Each kind also has a category with its own name. */
const KINDS: [goalType: number, ...kind: Row, goals: Row[]][] = [
  [
    2,
    'Dream Car',
    1_000_000,
    60,
    [
      ['Hatchback', 700_000, 36],
      ['Sedan', 1_400_000, 48],
      ['SUV', 2_200_000, 60],
      ['Luxury Car', 7_500_000, 84],
    ],
  ],
  [
    3,
    'Dream Home',
    5_000_000,
    120,
    [
      ['Apartment', 6_000_000, 96],
      ['Penthouse', 20_000_000, 144],
      ['Bungalow', 15_000_000, 144],
      ['Luxury Villa', 40_000_000, 180],
    ],
  ],
  [
    4,
    'Study Abroad',
    4_000_000,
    144,
    [
      ['Graduation', 4_000_000, 144],
      ['Post-Graduation', 6_000_000, 180],
      ['Ivy League', 15_000_000, 180],
    ],
  ],
  [
    5,
    'Ideal Wedding',
    2_500_000,
    84,
    [
      ['Simple Ceremony', 800_000, 48],
      ['Traditional', 2_000_000, 72],
      ['Destination', 4_000_000, 84],
      ['Grand', 8_000_000, 120],
    ],
  ],
  [
    6,
    'Exotic Vacation',
    400_000,
    24,
    [
      ['Indian Tour', 150_000, 12],
      ['International Cruise', 500_000, 18],
      ['International Holiday', 600_000, 30],
      ['Travel the World', 2_500_000, 60],
    ],
  ],
  [
    7,
    'Golden Years',
    20_000_000,
    240,
    [
      ['Maintain Lifestyle', 30_000_000, 240],
      ['Philanthropy', 5_000_000, 240],
    ],
  ],
  [
    8,
    'Wealth Creation',
    1_000_000,
    60,
    [
      ['My First Crore', 10_000_000, 120],
      ['Emergency Fund', 300_000, 24],
      ['Repay Loan', 1_000_000, 48],
      ['Build a Corpus', 5_000_000, 120],
    ],
  ],
  [10, 'Customised Goal', 500_000, 36, []],
  [womensGoalType, 'Luminara', 1_000_000, 60, []],
];

export const goalCategories: GoalCategory[] = KINDS.flatMap(
  ([goalType, kind, targetAmount, months, goals]) => {
    // Looked up once for each kind, and shared by all its categories.
    const discoverIcon = picture('goals', `${kind} discover`);
    // The kind's own row has to come first, since position 0 marks the default and picks the icon
    // from another folder. It also means that a kind without goals still has one category.
    const rows: Row[] = [[kind, targetAmount, months], ...goals];
    // Kind 2 has the ids 20 to 24, with the sedan at 22. There is room for nine goals in a kind: a
    // tenth would get the first id of the next number.
    return rows.map(([category, amount, tenureInMonth], index) => ({
      id: goalType * 10 + index,
      goalType,
      goalTypeLabel: kind,
      category,
      isDefault: index === 0,
      icon: picture(index ? 'sub-goals' : 'goals', category),
      discoverIcon,
      targetAmount: amount,
      tenureInMonth,
      sequence: goalType * 10 + index,
    }));
  },
);
