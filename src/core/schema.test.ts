import {
  allowBlank,
  alsoNamed,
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
const gain = object({ gain: alsoNamed('profit', required(number)) });
const totals = object({
  data: required(object({ sip: object({ count: number }), total: nullable(number) })),
});

test.each<[string, Parser<unknown>, unknown, unknown]>([
  ['ids and amounts sent as text', goal, { id: '7', amount: ' 12.50 ' }, { id: 7, amount: 12.5 }],
  ['a number without its quotes', string, 910012345678, '910012345678'],
  [
    'flags in all forms that the bank may send',
    array(boolean),
    [true, 'false', 1, 0, 'x'],
    [true, false, true, false],
  ],
  ['no amount: absent, not 0', goal, { id: 7, amount: '', name: null }, { id: 7 }],
  ['a required field under its other name', gain, { profit: 5, gain: null }, { gain: 5 }],
  ['a required field that is missing under both names', gain, { loss: 5 }, undefined],
  ['an invalid amount', goal, { id: 7, amount: '12,5', isActive: {} }, { id: 7 }],
  ['a field that isn’t in the schema', goal, { id: 7, surprise: 1 }, { id: 7 }],
  ['a record without a required field', goal, { name: 'Car' }, undefined],
  ['a list with null in it', array(goal), [null, { id: 1 }, 'x', { id: null }], [{ id: 1 }]],
  ['an empty list', array(goal), [], []],
  ['a list of invalid entries only', array(goal), [null, {}], undefined],
  ['no list', array(goal), { 0: { id: 1 } }, undefined],
  ['a list instead of a record', object({}), [], undefined],
  ['a gap in a list whose order matters', strictArray(goal), [{ id: 1 }, null], undefined],
  [
    'a required record without any information',
    totals,
    { data: { sip: { count: null }, total: null } },
    undefined,
  ],
  [
    'one with little information',
    totals,
    { data: { sip: { count: 0 }, total: null } },
    { data: { sip: { count: 0 }, total: null } },
  ],
  ['an empty one', totals, { data: {} }, { data: {} }],
  ['one that only says that there is nothing', totals, { data: { sip: {} } }, { data: { sip: {} } }],
  [
    'a required field whose null has a meaning',
    object({ isDone: required(nullable(boolean)) }),
    { isDone: null },
    { isDone: null },
  ],
  ['forms that nobody has filled in', array(allowBlank(object({ name: string }))), [{ name: null }], [{}]],
  ['a list of records without any information', array(object({ name: string })), [{ name: null }], undefined],
  [
    'a list that is left out when it is empty',
    object({ id: number, goals: withDefault([], array(goal)) }),
    { id: 7 },
    { id: 7, goals: [] },
  ],
  ['an invalid value instead of it', withDefault([], array(goal)), 'x', undefined],
  ['records by their codes', dictionary(goal), { a: { id: 1 }, b: null }, { a: { id: 1 } }],
])('%s', (_, read, sent, found) => {
  expect(read(sent)).toEqual(found);
});
