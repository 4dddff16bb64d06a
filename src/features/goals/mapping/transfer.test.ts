import { transferOf } from './transfer';

const whole = (value: number) => ({ initialAmountInFromGoal: value, transferAmount: value });
const part = (value: number, amount: number) => ({ initialAmountInFromGoal: value, transferAmount: amount });

test.each([
  // The value isn't known.
  [0, '', undefined],
  // Too small to be split.
  [999.99, '', whole(999.99)],
  [1000, '', undefined],
  [1000, '1000', whole(1000)],
  // Either part would be too small.
  [1999, '1000', undefined],
  [2500.75, '999', undefined],
  [2500.75, '1000', part(2500.75, 1000)],
  [2500.75, '1500.75', part(2500.75, 1500.75)],
  [2500.75, '1500.76', undefined],
  [2500.75, '2500.74', undefined],
  [2500.75, '2500.75', whole(2500.75)],
  [2500.75, '3000', undefined],
  [2500.75, '1.2.3', undefined],
  // The fraction of a paisa that nobody sees is moved too.
  [1500.456, '1500.45', whole(1500.456)],
])('from ₹%d, typing "%s" moves %j', (value, amount, expected) => {
  expect(transferOf(value, amount)).toEqual(expected);
});
