import { specialChar, validateMobileNumber, validateOtp } from './validators';

test.each([
  [
    validateMobileNumber,
    ['', '  ', '9000000001', '+91 9000000001', '+91-9000000001'],
    ['90000000011', '90000 00001', 'a'],
  ],
  [validateOtp, ['', '123456', '12345678', '+91 123456'], ['12345', '123456789', '12 3456']],
  [specialChar, ['a b', '+', '~', '_', '@'], ['', 'abc123', '\t', 'é']],
])('%p', (check, right, wrong) => {
  expect(right.filter(text => !check(text))).toEqual([]);
  expect(wrong.filter(check)).toEqual([]);
});
