import type { TextKey } from '#/core/i18n/i18n';
import {
  alphaNumericWithFirstCharcterAlphaOrNumeric_3_15,
  alphaOrNumericOrAplhanumericStartWithAlpha_3_15,
} from '#/core/validation/patterns';

export const MAX_CODE_LENGTH = 15;
const MIN_CODE_LENGTH = 3;

/** During the sign-up, the format of a code is stricter than for orders. */
export const isValidRmCode = (code = '', isFromOnBoarding = false) =>
  (isFromOnBoarding
    ? alphaOrNumericOrAplhanumericStartWithAlpha_3_15
    : alphaNumericWithFirstCharcterAlphaOrNumeric_3_15
  ).test(code);

/** The error of an employee's code, if its format is wrong. */
export function validateRmCode(
  code: string | undefined,
  isFromOnBoarding = false,
): { isValid: boolean; errMsg: TextKey | '' } {
  if (code !== undefined && code.length < MIN_CODE_LENGTH) {
    return { isValid: false, errMsg: 'common.rm_code_mini_length_msg' };
  }
  if (code && code.length > MAX_CODE_LENGTH)
    return { isValid: false, errMsg: 'common.rm_code_max_length_msg' };
  return isValidRmCode(code, isFromOnBoarding)
    ? { isValid: true, errMsg: '' }
    : { isValid: false, errMsg: 'common.rm_code_err_msg' };
}

/** The branch of the employee who helped. */
export interface BankBranchSelection {
  state: string;
  city: string;
  branch: { branchCode: string; branchName: string };
}

export const BankBranchdefault: BankBranchSelection = {
  state: '',
  city: '',
  branch: { branchCode: '', branchName: '' },
};
