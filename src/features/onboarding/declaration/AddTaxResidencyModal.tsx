import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import DropDown from '#/components/global/fields/DropDown';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { withoutSpaces } from '#/components/global/text/strings';
import { useOptionLists } from '#/core/masterData/OptionContext';
import { useCommonValidations } from '#/core/validation/validators';
import type { TaxResidencyItem } from './rules';

const ids = testIds.addTaxResidencyModalKey;

interface AddTaxResidencyModalProps {
  isVisible: boolean;
  onClose: () => void;
  onSave: (item: TaxResidencyItem) => void;
  /** The country to change. Undefined for a new one. */
  selectedTaxData?: TaxResidencyItem;
  taxResidencyDetails: TaxResidencyItem[];
}

/** The form for another country in which the customer pays tax. */
export const AddTaxResidencyModal = ({ isVisible, onClose, ...form }: AddTaxResidencyModalProps) => (
  <BottomSheetModal isForm visible={isVisible} snapPoints={['85%']} onDismiss={onClose}>
    {isVisible && <ResidencyForm {...form} onClose={onClose} />}
  </BottomSheetModal>
);

function ResidencyForm({
  onClose,
  onSave,
  selectedTaxData,
  taxResidencyDetails,
}: Omit<AddTaxResidencyModalProps, 'isVisible'>) {
  const { t } = useTranslation();
  const { otherCountryList, identificationList } = useOptionLists();
  const { requiredFieldValidation: required } = useCommonValidations();
  const { control, handleSubmit } = useForm<Partial<TaxResidencyItem>>({
    defaultValues: selectedTaxData ?? { taxIdentificationNumber: '' },
  });
  const otherResidencies = taxResidencyDetails.filter(item => item !== selectedTaxData);
  const countries = otherCountryList.filter(
    ({ id }) => !otherResidencies.some(({ countryOfTaxResidency }) => countryOfTaxResidency === id),
  );
  const save = handleSubmit(form => {
    const item = form as TaxResidencyItem;
    onSave({
      ...item,
      countryOfTaxResidencyLabel: countries.find(({ id }) => id === item.countryOfTaxResidency)?.name,
      identificationTypeLabel: identificationList.find(({ id }) => id === item.identificationType)?.name,
    });
  });
  return (
    <Box flex={1} padding="spacing20" gap={20}>
      <Box gap={4}>
        <Text accessibilityRole="header" variant="text18SB" color="primaryText">
          {t('auth.add_tax_residency')}
        </Text>
        <Text variant="text14" color="greyText">
          {t('auth.tax_residency_sub_title')}
        </Text>
      </Box>
      <DropDown
        control={control}
        rules={required}
        searchable
        name="countryOfTaxResidency"
        label={t('auth.country_of_tax_residency')}
        data={countries}
        labelKey="name"
        valueKey="id"
        testIdKey={ids.drop_down_label_Country_of_Tax_Residency}
      />
      <TextInputField
        control={control}
        name="taxIdentificationNumber"
        rules={{
          ...required,
          minLength: { value: 6, message: t('auth.min_6_char') },
          pattern: { value: /^[A-Za-z\d/-]*$/, message: t('auth.invalid_tax_identification_number') },
        }}
        label={t('auth.tax_identification_number')}
        read={withoutSpaces}
        maxLength={20}
      />
      <DropDown
        control={control}
        rules={required}
        name="identificationType"
        label={t('auth.type_of_tax_identification_number')}
        data={identificationList}
        labelKey="name"
        valueKey="id"
        testIdKey={ids.drop_down_label_Type_of_Tax_Identification_Number}
      />
      <DualHorizontalButtons
        leftButtonLabel={t('common.cancel')}
        onPressLeftButton={onClose}
        rightButtonLabel={t('common.save')}
        onPressRightButton={save}
      />
    </Box>
  );
}
