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
])('the employee code "%s" has the error "%s"', (code, errMsg) => {
  expect(validateRmCode(code)).toEqual({ isValid: errMsg === '', errMsg });
});

test('during the sign-up, a code of digits and letters has to start with a letter', () => {
  expect(validateRmCode('1A23', true).isValid).toBe(false);
  expect(validateRmCode('A123', true).isValid).toBe(true);
  expect(validateRmCode('123', true).isValid).toBe(true);
});
