import {
  allowBlank,
  array,
  boolean,
  dictionary,
  nullable,
  number,
  object,
  type Parser,
  required,
  strictArray,
  string,
  withDefault,
} from './schema';

const goal = object({ id: required(number), name: string, amount: number, isActive: boolean });
const totals = object({
  data: required(object({ sip: object({ count: number }), total: nullable(number) })),
});

test.each<[string, Parser<unknown>, unknown, unknown]>([
  ['ids and amounts sent as text', goal, { id: '7', amount: ' 12.50 ' }, { id: 7, amount: 12.5 }],
  ['a number without its quotes', string, 910012345678, '910012345678'],
  [
    'flags as the bank may write them',
    array(boolean),
    [true, 'false', 1, 0, 'x'],
    [true, false, true, false],
  ],
  ['no amount: absent, not 0', goal, { id: 7, amount: '', name: null }, { id: 7 }],
  ['an amount that is none', goal, { id: 7, amount: '12,5', isActive: {} }, { id: 7 }],
  ['what nobody described', goal, { id: 7, surprise: 1 }, { id: 7 }],
  ['a record without what it needs', goal, { name: 'Car' }, undefined],
  ['a list with null in it', array(goal), [null, { id: 1 }, 'x', { id: null }], [{ id: 1 }]],
  ['an empty list', array(goal), [], []],
  ['a list of nothing but nonsense', array(goal), [null, {}], undefined],
  ['no list', array(goal), { 0: { id: 1 } }, undefined],
  ['a list in place of a record', object({}), [], undefined],
  ['a gap where places count', strictArray(goal), [{ id: 1 }, null], undefined],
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
    object({ isDone: required(nullable(boolean)) }),
    { isDone: null },
    { isDone: null },
  ],
  ['forms that nobody has filled in', array(allowBlank(object({ name: string }))), [{ name: null }], [{}]],
  ['a list of records that say nothing', array(object({ name: string })), [{ name: null }], undefined],
  [
    'a list that is left out when it is empty',
    object({ id: number, goals: withDefault([], array(goal)) }),
    { id: 7 },
    { id: 7, goals: [] },
  ],
  ['nonsense in its place', withDefault([], array(goal)), 'x', undefined],
  ['records by their codes', dictionary(goal), { a: { id: 1 }, b: null }, { a: { id: 1 } }],
])('%s', (_, read, sent, found) => {
  expect(read(sent)).toEqual(found);
});
