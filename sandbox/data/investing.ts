/*
 * Supplies sample data for investing: fund houses, risk profiles and a calendar of exchange days.
 * The houses and profiles get their ids from their position, so the order of each list matters.
 * The calendar is worked out anew at each call: its 396 days are the 30 before today(), today
 * itself and the 365 after it.
 */
import type { BusinessDay, FundHouse, RiskProfile } from '#/core/types';
import { picture } from '../pictures.ts';
import { dayText, isExchangeOpen, today } from '../records/daysInIndia.ts';

/**
 * Ids count from 1, so Veltra is 12. A house inserted higher up would renumber those below it.
 */
export const fundHouses: FundHouse[] = [
  'Northstar',
  'Aravalli',
  'Banyan',
  'Coromandel',
  'Deccan',
  'Everest Peak',
  'Godavari',
  'Harbour',
  'Indigo Sky',
  'Konark',
  'Monsoon',
  'Veltra',
].map((house, index) => ({
  id: index + 1,
  name: `${house} Mutual Fund`,
  logo: picture('fund-houses', house),
  status: 1,
}));

/** From the most cautious to the boldest. The bank also has their names in Hindi. */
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

/**
 * Scores form bands without gaps, because maxScore rises in steps of 20: 1 to 20, 21 to 40, up to
 * 81 to 100. The picture goes by the English name in both languages.
 */
export const riskProfiles = (isHindi: boolean): RiskProfile[] =>
  PROFILES.map(([name, hindi, description, maxScore], index) => ({
    id: index + 1,
    name: isHindi ? hindi : name,
    description,
    svg: picture('risk-profiles', name),
    minScore: maxScore - 19,
    maxScore,
  }));

/** From a month ago until a year from now. */
export const businessCalendar = (): BusinessDay[] =>
  Array.from({ length: 396 }, (_, index) => today() - 30 + index).map(day => ({
    date: dayText(day),
    businessDayEquity: isExchangeOpen(day),
  }));
