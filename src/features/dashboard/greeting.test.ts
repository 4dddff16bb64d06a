import { isBirthdayToday } from './greeting';

test.each([
  ['1990-03-14', '2025-03-14', true],
  ['1990-03-14', '2025-03-15', false],
  ['1990-03-14', '2025-04-14', false],
  // Midnight in India, as the bank's database writes it.
  ['1990-03-13T18:30:00.000Z', '2025-03-14', true],
  ['1992-02-29', '2025-02-28', true],
  ['1992-02-29', '2024-02-28', false],
  [undefined, '2025-03-14', false],
])('born on %s, today %s: %s', (birthDate, today, isBirthday) => {
  expect(isBirthdayToday(birthDate, today)).toBe(isBirthday);
});
