import { subtractDaysFromcurrentDate } from '#/core/dates/dates';
import { isListed, readRefusal } from './rules';

const daysAgo = (days: number) => subtractDaysFromcurrentDate(days, 'day').toISOString();

test.each([
  ['a pending one', { familyRequestStatus: 1, numberOfRejects: '0' }, true],
  [
    'a pending one, sent again after a refusal',
    { familyRequestStatus: 1, numberOfRejects: '1', lastRejectDate: daysAgo(30) },
    true,
  ],
  [
    'one declined 7 days ago',
    { familyRequestStatus: 3, numberOfRejects: '2', lastRejectDate: daysAgo(7) },
    true,
  ],
  [
    'one declined 8 days ago',
    { familyRequestStatus: 3, numberOfRejects: '2', lastRejectDate: daysAgo(8) },
    false,
  ],
  ['one declined without a date', { familyRequestStatus: 3, numberOfRejects: '2' }, false],
  ['one declined without a date or a count', { familyRequestStatus: 3 }, false],
  ['one declined, with a count of null', { familyRequestStatus: 3, numberOfRejects: null }, true],
  ['an accepted one', { familyRequestStatus: 2, numberOfRejects: '0' }, false],
])('whether a sent request is listed: %s', (_, request, expected) => {
  expect(isListed({ childId: 1, ...request })).toBe(expected);
});

test.each([
  [
    'You have asked already for adding Ishaan Rao (XXXXX0602). It waits.',
    { message: 'You have asked already for adding Ishaan Rao (XXXXX0602). It waits.', name: 'Ishaan Rao' },
  ],
  [
    '{"message":"Ishaan declined.","rejectionCount":2}',
    { message: 'Ishaan declined.', name: '', attemptsLeft: 3 },
  ],
  [
    '{"message":"Ishaan declined.","rejectionCount":"7"}',
    { message: 'Ishaan declined.', name: '', attemptsLeft: 0 },
  ],
  ['{"message":"Ishaan declined."}', { message: 'Ishaan declined.', name: '' }],
  ['Ishaan declined.', { message: 'Ishaan declined.', name: '' }],
  ['null', { message: 'null', name: '' }],
  [undefined, { message: '', name: '' }],
])('parses the refusal %s', (words, expected) => {
  expect(readRefusal(words)).toEqual(expected);
});
