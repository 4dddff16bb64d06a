import { isReason, typedReason } from './stopReason';

test.each([
  ['money   needed', 'money needed', true],
  ['m', 'm', false],
  [' ', '', false],
  ['पैसे', 'पैसे', true],
  ['need 5000', 'need', true],
  ['need!', 'need', true],
])('"%s"', (typed, text, isEnough) => {
  const held = typedReason('need', typed);
  expect(held).toBe(text);
  expect(isReason(held)).toBe(isEnough);
});
