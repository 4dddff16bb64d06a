/*
 * Runs each validator over texts that it must accept and texts that it must reject.
 */
import { specialChar, validateMobileNumber, validateOtp, validatePan } from './validators';

test.each([
  [
    validateMobileNumber,
    ['', '  ', '9000000001', '+91 9000000001', '+91-9000000001'],
    ['90000000011', '90000 00001', 'a'],
  ],
  [validateOtp, ['', '123456', '12345678', '+91 123456'], ['12345', '123456789', '12 3456']],
  [validatePan, ['ABCDE1234F', 'abcde1234f'], ['', 'ABCDE1234', 'ABCDE1234FG', 'ABCD12345F']],
  [specialChar, ['a b', '+', '~', '_', '@'], ['', 'abc123', '\t', 'é']],
])('%p', (check, right, wrong) => {
  // Misjudged texts are collected, so a failure shows them all and not just the first.
  expect(right.filter(text => !check(text))).toEqual([]);
  expect(wrong.filter(check)).toEqual([]);
});
