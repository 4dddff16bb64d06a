import { financialYearOf, periodOfYear } from './financialYears';

test.each([
  ['2026-03-31', 2025],
  ['2026-04-01', 2026],
  ['2026-12-31', 2026],
  ['2027-01-01', 2026],
])('%s lies in the financial year from April %d', (date, year) => {
  expect(financialYearOf(date)).toBe(year);
});

test('a past financial year ends in March', () => {
  expect(periodOfYear(2025)).toEqual({ fromDate: '2025-04-01', toDate: '2026-03-31' });
});
