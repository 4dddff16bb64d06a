import type { RiskProfileQuestion } from '#/features/riskProfile/types';

const QUESTIONS: [question: string, ...answers: string[]][] = [
  [
    'How long can you leave this money invested?',
    'Less than a year',
    'One to three years',
    'Three to seven years',
    'More than seven years',
  ],
  [
    'Your investments lose a fifth of their value within a month. What do you do?',
    'Sell everything',
    'Sell a part',
    'Wait',
    'Invest more',
  ],
  [
    'How much of your monthly income is left after all expenses?',
    'Less than a tenth',
    'Up to a quarter',
    'Up to a half',
    'More than a half',
  ],
  [
    'What have you invested in so far?',
    'Only deposits',
    'Gold or debt funds',
    'Equity funds',
    'Shares, chosen by myself',
  ],
  [
    'Which year would you rather have?',
    'Surely 5% more',
    'Between 2% less and 9% more',
    'Between 8% less and 16% more',
    'Between 20% less and 30% more',
  ],
];

const SCORES = [4, 9, 15, 20];

/** The lowest and the highest answers add up to the range of the profiles' scores: 20 to 100. */
export const riskQuestions: RiskProfileQuestion[] = QUESTIONS.map(
  ([question, ...answers], questionIndex) => ({
    id: questionIndex + 1,
    question,
    possibleAnswers: answers.map((answer, index) => ({
      id: (questionIndex + 1) * 10 + index,
      answer,
      score: SCORES[index],
    })),
  }),
);
