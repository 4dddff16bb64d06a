import { mergeByName, topShares } from './allocations';

const shown = (shares: { name: string; percentage: number }[]) =>
  shares.map(({ name, percentage }) => `${name} ${percentage}`).join(', ');

/** "Banks 30" … */
const shares = (text: string) =>
  text.split(', ').map(share => {
    const [, name, percentage] = /(.+) (\S+)/.exec(share)!;
    return { name, percentage: Number(percentage), showPercentage: true };
  });

test.each([
  [
    '“others” doesn’t count as one of the largest',
    'A 8, B 30, C 20, Others 15, D 10, E 7, F 5',
    'B 30, C 20, D 10, A 8, E 7, Others 25',
  ],
  ['nothing is missing', 'Others 60, A 40', 'A 40, Others 60'],
  ['more than the whole', 'A 60, B 50', 'A 60, B 50'],
  ['all but a rounding error', 'A 33.333, B 33.333, C 33.333', 'A 33.333, B 33.333, C 33.333'],
])('top shares: %s', (_, all, top) => {
  expect(shown(topShares(shares(all)))).toBe(top);
});

test('without any shares, no "others" are added', () => {
  expect(topShares([])).toEqual([]);
});

test('rows with the same name are merged; a missing weight counts as 0', () => {
  const rows = [
    { sector: 'Banks', totalWeight: 10.5 },
    { totalWeight: '2.5' },
    { sector: 'Banks', totalWeight: 4.5 },
    { sector: 'Oil' },
  ];
  const merged = mergeByName(rows, ({ sector }) => sector || 'Others');
  expect(shown(merged)).toBe('Banks 15, Others 2.5, Oil 0');
  expect(merged.map(({ firstIndex }) => firstIndex)).toEqual([0, 1, 3]);
});
