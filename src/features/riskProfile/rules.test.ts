import { cardAt, expectedProfile, sliderValueAfter } from './rules';

const questions = Array.from({ length: 10 }, (_, index) => ({
  id: index + 1,
  question: '',
  possibleAnswers: [1, 2, 3, 4].map(score => ({ id: score, answer: '', score })),
}));
const profiles = [
  { id: 1, minScore: 0, maxScore: 18 },
  { id: 2, minScore: 20, maxScore: 29 },
  { id: 3, minScore: 30, maxScore: 40 },
];

test.each([
  ['the mean of the answers so far counts for all questions', { 1: 2, 2: 3, 3: 4 }, 2, 3],
  ['later answers don’t count until the customer gets there again', { 1: 2, 2: 4, 3: 4 }, 0, 2],
  ['an unanswered question doesn’t count', { 1: 2 }, 1, 2],
  [
    'a score between two profiles has no profile',
    { 1: 2, 2: 2, 3: 2, 4: 1, 5: 2, 6: 2, 7: 2, 8: 2 },
    7,
    undefined,
  ],
])('%s', (_, answers, position, id) => {
  expect(expectedProfile(questions, answers, position, profiles)?.id).toBe(id);
});

test.each([
  [21, 44, 48, 4],
  [21, 23, 23, 1],
  [30, 16, 21, 1],
  [12, 10, 10, 0],
])('the slider goes from %d to %d', (before, dragged, value, card) => {
  expect(sliderValueAfter(before, dragged)).toBe(value);
  expect(cardAt(value)).toBe(card);
});
