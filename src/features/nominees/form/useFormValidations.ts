/*
 * Builds one set of validation rules per form field by spreading shared validators into new
 * objects, with a translated message of its own for the pattern rule of the address, city and
 * guardian name fields. As a hook that calls other hooks, it has to run unconditionally while a
 * component renders.
 */
import { useTranslation } from 'react-i18next';
import { setCustomMessage, useCommonValidations } from '#/core/validation/validators';

/** The rules of the form that don't depend on other fields. */
export function useFormValidations() {
  const { t } = useTranslation();
  const { requiredFieldValidation, requiredNameValidation, addressValidation, ...common } =
    useCommonValidations();
  const validField = (field_name: string) =>
    t('common.errors.forms.please_enter_valid_field_name', { field_name });
  // The custom message is spread last so that it replaces the shared one. No required rule is
  // added here; addressLine1 adds it itself.
  const address = (message: string) => ({
    ...addressValidation,
    ...setCustomMessage({ validator: addressValidation, keyName: 'pattern', message }),
  });
  // Kept apart because it is needed twice: as the base of the city's rules and as the validator
  // whose message is replaced.
  const city = { ...requiredNameValidation, ...common.cityNameValidation };
  return {
    required: requiredFieldValidation,
    name: requiredNameValidation,
    email: common.emailIDFieldValidator,
    mobile: common.mobileNumberFieldValidator,
    pincode: { ...requiredFieldValidation, ...common.pincodeValidation },
    city: {
      ...city,
      ...setCustomMessage({
        validator: city,
        keyName: 'pattern',
        message: validField(t('common.city_name_field')),
      }),
    },
    state: requiredFieldValidation,
    addressLine1: { ...requiredFieldValidation, ...address(validField(t('common.address_line_1_field'))) },
    addressLine2: address(validField(t('common.address_line_2_field'))),
    addressLine3: address(t('common.errors.forms.please_enter_valid_locality')),
    guardianName: {
      ...requiredNameValidation,
      ...setCustomMessage({
        validator: requiredNameValidation,
        keyName: 'pattern',
        message: validField(t('common.guardian_name_field')),
      }),
    },
  };
}
