/*
 * Guards the nested `testIds` against lost entries and new duplicates.
 */
import { testIds } from './testIds';

/**
 * Collects the groups at all depths, without the root itself.
 */
const groupsIn = (group: object): object[] =>
  Object.values(group)
    .filter(entry => typeof entry === 'object')
    .flatMap(entry => [entry, ...groupsIn(entry)]);

test('no identifier is missing, and no more of them are duplicates than expected', () => {
  const groups = groupsIn(testIds);
  const ids = groups.flatMap(group => Object.values(group).filter(entry => typeof entry === 'string'));
  expect(groups.length).toBeGreaterThanOrEqual(122);
  expect(ids.length).toBeGreaterThanOrEqual(1418);
  // An identifier used three times counts as two duplicates.
  expect(ids.length - new Set(ids).size).toBeLessThanOrEqual(21);
});
