import { analyticsKeys } from './analytics/analyticsKeys';
import { localAuthKeys } from './cacheKeys';
import { dateFormats, depositTitleType } from './constants';
import { API_ENDPOINTS } from './http/endpoints';
import { useStore } from './store';

test.each([
  ['endpoints', API_ENDPOINTS, 148],
  ['cache keys', localAuthKeys, 47],
  ['date patterns', dateFormats, 31],
  ['deposit rows', depositTitleType, 20],
  ['analytics pages', analyticsKeys.pages, 254],
  ['analytics links', analyticsKeys.cta, 249],
  ['analytics channels', analyticsKeys.channel, 35],
])('the table of %s has lost no entries', (_, table, size) => {
  expect(Object.keys(table).length).toBeGreaterThanOrEqual(size);
});

test('each field of the store has a setter that changes it alone', () => {
  const { getState, getInitialState, setState } = useStore;
  const setters = Object.entries(getState()).filter(([, value]) => typeof value === 'function');
  expect(setters.length).toBeGreaterThanOrEqual(95);
  const changed = setters.map(([, set]) => {
    setState(getInitialState(), true);
    (set as (value: unknown) => void)('changed');
    return Object.entries(getState())
      .filter(([, value]) => value === 'changed')
      .map(([field]) => field);
  });
  expect(changed.filter(fields => fields.length !== 1)).toEqual([]);
  expect(new Set(changed.flat()).size).toBe(setters.length);
  setState(getInitialState(), true);
});
