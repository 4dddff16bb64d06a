import { validateRmCode } from './rules';

test.each([
  ['', 'common.rm_code_mini_length_msg'],
  ['12', 'common.rm_code_mini_length_msg'],
  ['A234567890123456', 'common.rm_code_max_length_msg'],
  [undefined, 'common.rm_code_err_msg'],
  ['A 23', 'common.rm_code_err_msg'],
  ['123', ''],
  ['A123', ''],
  ['1A23', ''],
])('an order names the employee "%s": "%s"', (code, errMsg) => {
  expect(validateRmCode(code)).toEqual({ isValid: errMsg === '', errMsg });
});

test('at the sign-up a code of digits and letters begins with a letter', () => {
  expect(validateRmCode('1A23', true).isValid).toBe(false);
  expect(validateRmCode('A123', true).isValid).toBe(true);
  expect(validateRmCode('123', true).isValid).toBe(true);
});
