import { sectorsOf, slicesOf } from './slices';

const allocations = (shares: Record<string, number>) =>
  Object.entries(shares).map(([name, percentage]) => ({ name, percentage }));

test.each([
  ['nothing', {}, 4, {}],
  ['shares that don’t add up to 100', { A: 50, B: 30 }, 4, { A: 50, B: 30, Others: 20 }],
  ['shares that add up to 100', { A: 60, B: 40 }, 4, { A: 60, B: 40 }],
  ['more shares than fit', { Others: 10, D: 20, A: 40, C: 30 }, 2, { A: 40, C: 30, Others: 30 }],
  ['“others” as the largest share', { A: 20, Others: 65 }, 4, { A: 20, Others: 80 }],
  ['shares of zero', { A: 0, B: 70 }, undefined, { B: 70 }],
])('a pie of %s', (_, given, showMax, slices) => {
  const shown = slicesOf(allocations(given), showMax);
  expect(shown.map(({ name, percentage }) => ({ name, percentage }))).toEqual(allocations(slices));
});

test('no two slices have the same colour', () => {
  const colors = slicesOf(allocations({ Cash: 50, Debt: 30, Equity: 20 })).map(({ color }) => color);
  expect(new Set(colors).size).toBe(3);
});

test('a sector that a fund has hedged doesn’t raise the share of the others above 100 %', () => {
  const holdings = [
    { childSectorName: 'Energy', securityExposure: 26 },
    { childSectorName: 'Energy', securityExposure: -26.3 },
    { childSectorName: 'Others', securityExposure: 60 },
    { childSectorName: 'Healthcare', securityExposure: 10 },
    { securityExposure: 30 },
  ];
  expect(slicesOf(sectorsOf(holdings), 4)).toMatchObject(allocations({ Healthcare: 10, Others: 90 }));
});
