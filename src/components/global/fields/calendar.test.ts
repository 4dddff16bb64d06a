import { changeDatePart, clampDate, dateChoices, parseFieldDate } from './calendar';

const today = new Date(2026, 2, 5, 12);

test.each([
  ['05/11/1990', new Date(1990, 10, 5)],
  ['5/11/1990', new Date(1990, 10, 5)],
  ['05-Nov-1990', new Date(1990, 10, 5)],
  ['5 Nov 1990', new Date(1990, 10, 5)],
  ['1990-11-05', new Date(1990, 10, 5)],
  [today, today],
  ['31/02/1990', undefined],
  ['13/13/1990', undefined],
  ['', undefined],
  [undefined, undefined],
])('reads %s with the day first', (held, date) => expect(parseFieldDate(held)).toEqual(date));

test('the wheels only offer dates that exist and are within the limits', () => {
  const dates = { minimumDate: new Date(2024, 1, 20), maximumDate: today };
  const ends = (date: Date, limits = {}) =>
    Object.values(dateChoices(date, limits, today)).map(choices => [choices[0], choices.at(-1)]);
  expect(ends(new Date(2024, 1, 25), dates)).toEqual([
    [2024, 2026],
    [1, 11],
    [20, 29],
  ]);
  expect(ends(new Date(2025, 1, 25), dates)).toEqual([
    [2024, 2026],
    [0, 11],
    [1, 28],
  ]);
  expect(ends(today, dates)).toEqual([
    [2024, 2026],
    [0, 2],
    [1, 5],
  ]);
  expect(ends(today)).toEqual([
    [1900, 2126],
    [0, 11],
    [1, 31],
  ]);
});

test('a changed date stays valid and within the limits', () => {
  expect(changeDatePart(new Date(2024, 0, 31), { month: 1 })).toEqual(new Date(2024, 1, 29));
  expect(changeDatePart(new Date(2024, 1, 29), { year: 2025 })).toEqual(new Date(2025, 1, 28));
  expect(clampDate(new Date(2026, 11, 1), { maximumDate: today })).toBe(today);
  expect(clampDate(new Date(2020, 0, 1), { minimumDate: today })).toBe(today);
});
