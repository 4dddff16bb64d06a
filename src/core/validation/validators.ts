import { useTranslation } from 'react-i18next';
import {
  aadhaarRegex,
  charWithSpaceWithoutSpecialCharRegex,
  drivingLicenceRegex,
  emailRegex,
  mobileRegex,
  panRegx,
  passportRegex,
} from './patterns';

interface Limit<T> {
  value: T;
  message: string;
}

/** The rules of one form field, each with the message for when it is broken. */
interface FieldRules {
  required?: string;
  validate?: (value: unknown) => true | string;
  pattern?: Limit<RegExp>;
  minLength?: Limit<number>;
  maxLength?: Limit<number>;
}

const NAME_LENGTH = { minLength: 3, maxLength: 35 };
const CITY_LENGTH = { maxLength: 30 };
const ADDRESS_LENGTH = { maxLength: 35 };

/** The rules that several forms share. Two of them can be merged. */
export function useCommonValidations() {
  const { t } = useTranslation();
  const required = t('common.errors.forms.required_field');
  // The form library doesn't count a field with nothing but spaces as empty.
  const requiredField: FieldRules = {
    required,
    validate: value => typeof value !== 'string' || value.trim() !== '' || required,
  };
  const pattern = (value: RegExp, message: string): FieldRules => ({ pattern: { value, message } });

  const email = pattern(emailRegex, t('common.errors.forms.invalid_email'));
  const mobile = pattern(mobileRegex, t('common.errors.forms.invalid_mobile_number'));
  const pan = pattern(panRegx, t('common.errors.forms.invalid_pan'));
  const passport = pattern(passportRegex, t('common.errors.forms.invalid_passport_number'));
  const aadhaar = pattern(aadhaarRegex, t('common.errors.forms.invalid_aadhaar_number'));
  const drivingLicence = pattern(drivingLicenceRegex, t('common.errors.forms.invalid_dl_number'));

  return {
    requiredFieldValidation: requiredField,
    requiredNameValidation: {
      ...requiredField,
      ...pattern(charWithSpaceWithoutSpecialCharRegex, t('common.errors.forms.invalid_name')),
      minLength: {
        value: NAME_LENGTH.minLength,
        message: t('common.errors.forms.invalid_name_length', NAME_LENGTH),
      },
      maxLength: {
        value: NAME_LENGTH.maxLength,
        message: t('common.errors.forms.invalid_name_max_length', NAME_LENGTH),
      },
    } as FieldRules,
    cityNameValidation: {
      ...pattern(charWithSpaceWithoutSpecialCharRegex, t('common.errors.forms.invalid_city_name')),
      maxLength: {
        value: CITY_LENGTH.maxLength,
        message: t('common.errors.forms.invalid_city_name_max_length', CITY_LENGTH),
      },
    } as FieldRules,
    addressValidation: {
      // All characters of a keyboard, and the quotes and dashes that phones replace some with. No other scripts, no
      // emoji.
      ...pattern(/^[\s!-~‘’“”–—]+$/, t('errors.Invalid')),
      maxLength: {
        value: ADDRESS_LENGTH.maxLength,
        message: t('common.errors.forms.invalid_address_max_length', ADDRESS_LENGTH),
      },
    } as FieldRules,
    pincodeValidation: pattern(/^[1-9]\d{5}$/, t('common.errors.forms.invalid_pincode')),
    panValidation: pan,
    emailIDFieldValidator: { required, ...email },
    mobileNumberFieldValidator: { required, ...mobile },
    panFieldValidator: { required, ...pan },
    passportFieldValidator: { required, ...passport },
    aadhaarFieldValidator: { required, ...aadhaar },
    dlFieldValidator: { required, ...drivingLicence },
    // A minor may have none of these.
    minorPanFieldValidator: pan,
    minorPassportFieldValidator: passport,
    minorAadhaarFieldValidator: aadhaar,
    minorDlFieldValidator: drivingLicence,
  };
}

interface CustomMessage {
  validator: FieldRules;
  keyName: Exclude<keyof FieldRules, 'required' | 'validate'>;
  message: string;
}

/** Gives one rule of a field another message. The result is merged into the field's rules. */
export const setCustomMessage = ({ validator, keyName, message }: CustomMessage): FieldRules => ({
  [keyName]: { ...validator[keyName], message },
});
