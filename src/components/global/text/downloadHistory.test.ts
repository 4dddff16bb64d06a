import { downloadHistoryFilter } from './downloadHistory';

const downloads = [
  { id: 'a', downloadedDateTime: '2025-03-02T10:00:00Z', financialStartYear: '2022-04-01' },
  { id: 'b', downloadedDateTime: '2025-03-09T10:00:00Z', financialStartYear: '2024-04-01' },
  { id: 'c', downloadedDateTime: '2024-12-31T10:00:00Z', financialStartYear: '2023-04-01' },
];

test.each([
  [1, 'bac'],
  ['2', 'cab'],
  [3, 'bca'],
  [4, 'acb'],
  [5, 'abc'],
])('downloads by option %s', (option, order) => {
  expect(
    downloadHistoryFilter(option, downloads)
      .map(({ id }) => id)
      .join(''),
  ).toBe(order);
  // The original list is part of the query cache, and must not be changed.
  expect(downloads.map(({ id }) => id).join('')).toBe('abc');
});
