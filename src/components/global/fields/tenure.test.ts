import { correctTenure, isTenureAllowed, tenureChoices } from './tenure';

const tenure = ([year, month, day]: number[]) => ({ year, month, day });

test.each([
  ['FD', [0, 0, 0], [0, 0, 7]],
  ['FD', [0, 0, 100], [0, 0, 100]],
  ['FD', [0, 3, 20], [0, 0, 20]],
  ['FD', [0, 6, 0], [0, 6, 1]],
  ['FD', [0, 6, 29], [0, 6, 29]],
  ['FD', [0, 6, 100], [0, 6, 1]],
  ['FD', [0, 7, 100], [0, 7, 0]],
  ['FD', [0, 7, 30], [0, 7, 0]],
  ['FD', [1, 0, 100], [1, 0, 0]],
  ['FD', [1, 3, 12], [1, 3, 12]],
  ['FD', [10, 4, 12], [10, 0, 0]],
  ['Goal', [0, 4, 12], [1, 4, 12]],
  ['Goal', [10, 4, 12], [10, 4, 12]],
  ['Goal', [30, 4, 12], [30, 0, 0]],
  ['RD', [0, 3, 0], [0, 6, 0]],
  ['RD', [2, 5, 0], [2, 5, 0]],
  ['RD', [10, 9, 0], [10, 0, 0]],
])('%s wheels turned to %j settle on %j', (product, turned, rest) => {
  const settled = correctTenure(product, tenure(turned));
  expect(settled).toEqual(tenure(rest));
  // The wheels always offer a settled tenure, except for a recurring deposit's odd month.
  const { years, months, days } = tenureChoices(product, settled);
  expect(years).toContain(settled.year);
  if (product !== 'RD') {
    expect(months).toContain(settled.month);
    expect(days).toContain(settled.day);
  }
});

test.each([
  ['FD', [0, 0, 6], false],
  ['FD', [0, 0, 7], true],
  ['FD', [0, 0, 180], true],
  ['FD', [0, 6, 0], false],
  ['FD', [0, 6, 1], true],
  ['FD', [10, 0, 0], true],
  ['FD', [10, 0, 1], false],
  ['RD', [0, 6, 0], true],
  ['RD', [2, 5, 0], false],
  ['RD', [10, 3, 0], false],
  ['Goal', [30, 0, 0], true],
  ['Goal', [30, 0, 1], false],
])('%s of %j: %s', (product, asked, allowed) => {
  expect(isTenureAllowed(product, tenure(asked))).toBe(allowed);
});
