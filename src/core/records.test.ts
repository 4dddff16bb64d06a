import {
  absentAs,
  flag,
  list,
  needed,
  number,
  orNothing,
  orNull,
  type Reader,
  record,
  table,
  text,
  wholeList,
} from './records';

const goal = record({ id: needed(number), name: text, amount: number, isActive: flag });
const totals = record({ data: needed(record({ sip: record({ count: number }), total: orNull(number) })) });

test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['ids and amounts sent as text', goal, { id: '7', amount: ' 12.50 ' }, { id: 7, amount: 12.5 }],
  ['a number without its quotes', text, 910012345678, '910012345678'],
  ['flags as the bank may write them', list(flag), [true, 'false', 1, 0, 'x'], [true, false, true, false]],
  ['no amount: absent, not 0', goal, { id: 7, amount: '', name: null }, { id: 7 }],
  ['an amount that is none', goal, { id: 7, amount: '12,5', isActive: {} }, { id: 7 }],
  ['what nobody described', goal, { id: 7, surprise: 1 }, { id: 7 }],
  ['a record without what it needs', goal, { name: 'Car' }, undefined],
  ['a list with null in it', list(goal), [null, { id: 1 }, 'x', { id: null }], [{ id: 1 }]],
  ['an empty list', list(goal), [], []],
  ['a list of nothing but nonsense', list(goal), [null, {}], undefined],
  ['no list', list(goal), { 0: { id: 1 } }, undefined],
  ['a list in place of a record', record({}), [], undefined],
  ['a gap where places count', wholeList(goal), [{ id: 1 }, null], undefined],
  ['a needed record that says nothing', totals, { data: { sip: { count: null }, total: null } }, undefined],
  [
    'one that says little',
    totals,
    { data: { sip: { count: 0 }, total: null } },
    { data: { sip: { count: 0 }, total: null } },
  ],
  ['an empty one', totals, { data: {} }, { data: {} }],
  ['one that says only that there is nothing', totals, { data: { sip: {} } }, { data: { sip: {} } }],
  [
    'a needed field whose null says something',
    record({ isDone: needed(orNull(flag)) }),
    { isDone: null },
    { isDone: null },
  ],
  ['forms that nobody has filled in', list(orNothing(record({ name: text }))), [{ name: null }], [{}]],
  ['a list of records that say nothing', list(record({ name: text })), [{ name: null }], undefined],
  [
    'a list that is left out when it is empty',
    record({ id: number, goals: absentAs([], list(goal)) }),
    { id: 7 },
    { id: 7, goals: [] },
  ],
  ['nonsense in its place', absentAs([], list(goal)), 'x', undefined],
  ['records by their codes', table(goal), { a: { id: 1 }, b: null }, { a: { id: 1 } }],
])('%s', (_, read, sent, found) => {
  expect(read(sent)).toEqual(found);
});
