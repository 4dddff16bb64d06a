import { testIds } from './testIds';

const groupsIn = (group: object): object[] =>
  Object.values(group)
    .filter(entry => typeof entry === 'object')
    .flatMap(entry => [entry, ...groupsIn(entry)]);

test('no identifier went missing, and none serves more controls than it should', () => {
  const groups = Object.keys(testIds).length;
  const all = groupsIn(testIds);
  const ids = all.flatMap(group => Object.values(group).filter(entry => typeof entry === 'string'));
  expect({ groups, subgroups: all.length - groups, keys: ids.length, different: new Set(ids).size }).toEqual({
    groups: 71,
    subgroups: 51,
    keys: 1418,
    different: 1397,
  });
});
