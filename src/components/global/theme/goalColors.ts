import { colors } from './colors';

/** Goals that share their colours, by the bank's own spelling: first the category, then its sub-goals. */
const FAMILIES = {
  goldenYears: ['Golden Years', 'Maintain Lifestyle', 'Philanthropy'],
  dreamHome: ['Dream Home', 'Apartment', 'Penthouse', 'Bungalow', 'Luxury Villa'],
  idealWedding: ['Ideal Wedding', 'Simple Ceremony', 'Traditional', 'Destination', 'Grand'],
  wealthCreation: [
    'Wealth Creation',
    'My first crore',
    'My First Crore',
    'Emergency Fund',
    'Repay Loan',
    'Build a Corpus',
  ],
  studyAboard: ['Study Abroad', 'Graduation', 'Post-Graduation', 'Ivy League'],
  exoticVacation: [
    'Exotic Vacation',
    'Indian Tour',
    'India Tour',
    'International Cruise',
    'International Holiday',
    'Travel the World',
  ],
  dreamCar: ['Dream Car', 'Hatchback', 'Sedan', 'SUV', 'Luxury Car'],
  customisedGoal: ['Customised Goal', 'Default'],
};

interface GoalColors {
  /** The background of the goal's icon or card. */
  bg: string;
  /** The accent colour on that background. */
  tint: string;
}

/** A goal's colours by its exact name. Unknown names have the colours of "Default". */
export const goalBgColor = Object.fromEntries(
  (Object.keys(FAMILIES) as (keyof typeof FAMILIES)[]).flatMap(family =>
    FAMILIES[family].map(goal => [goal, { bg: colors[`${family}Color`], tint: colors[`${family}Tint`] }]),
  ),
) as Record<string, GoalColors>;
