import { useState } from 'react';
import { type Control, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { LayoutChangeEvent } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import DropDown from '#/components/global/fields/DropDown';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { useScrollToFirstError } from '#/components/global/layout/useScrollToFirstError';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { useHasBeen } from '#/core/hooks/useHasBeen';
import { OptionContextProvider, useOptionLists } from '#/core/masterData/OptionContext';
import { goHome, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { showSuccessToast } from '#/core/toasts';
import type { Option } from '#/core/types';
import { useCommonValidations } from '#/core/validation/validators';
import { AuthHeader } from '../AuthHeader';
import { SignatureBlockModal } from '../existingCustomer/SignatureBlockModal';
import { useFetchSignature } from '../existingCustomer/signature';
import { handleRefusal } from '../handleRefusal';
import { leaveOnboarding } from '../shared/leaveOnboarding';
import { StepLoader } from '../shared/StepLoader';
import {
  type ProfessionalDetailsForm,
  type ProfessionalDetailsRecord,
  updateProfessionalDetails,
  useFetchProfessionalDetails,
} from './api';
import { isMarried, professionalDetailsToSend, startingValues } from './rules';

const ids = testIds.dropDownKeyOfProfessionalDetails;
const { pages, channel, cta } = analyticsKeys;

/** The test identifiers of the select fields, by the form's fields. */
const CHOICE_IDS = {
  maritalStatus: ids.drop_down_label_Your_Marital_Status,
  country: ids.drop_down_label_Your_Country_Of_Birth,
  occupation: ids.drop_down_label_Your_Occupation,
  sourceOfFunds: ids.drop_down_label_Your_Source_Of_Funds,
  grossAnnualIncome: ids.drop_down_label_Your_Gross_Annual_Income,
  addressTypeId: ids.drop_down_label_Your_Address_Type,
};

/** The details that the law requires of investors. What the bank knows is filled in. */
export function ProfessionalDetails() {
  const userId = useStore(state => state.user?.id);
  const details = useFetchProfessionalDetails(userId);
  const { hasSignature, isFailing: isSignatureUnknown } = useFetchSignature(userId);
  const [isLeaving, setIsLeaving] = useState(false);
  const explore = () => {
    setIsLeaving(true);
    leaveOnboarding();
  };
  // If the known details can't be loaded, the customer can still fill in the form.
  const isReady = useHasBeen(
    Boolean(details.data || details.isFailing) && (hasSignature !== undefined || isSignatureUnknown),
  );
  return (
    // Around the loader, too, so that the lists load together with the details.
    <OptionContextProvider>
      {isReady && !isLeaving ? (
        <>
          <Details known={details.data?.data} />
          <SignatureBlockModal isVisible={hasSignature === false} submitBtn={explore} />
        </>
      ) : (
        <StepLoader />
      )}
    </OptionContextProvider>
  );
}

function Details({ known }: { known?: ProfessionalDetailsRecord }) {
  const { t } = useTranslation();
  const options = useOptionLists();
  const { requiredFieldValidation, requiredNameValidation, cityNameValidation } = useCommonValidations();
  const { handleClickEvent } = usePageLoadPerVisit(pages.Verify_your_details, channel.Onboarding);
  const { control, handleSubmit } = useForm({
    defaultValues: startingValues(known),
    // Details that load late fill in the rest of the form.
    values: known && startingValues(known),
    resetOptions: { keepDirtyValues: true },
  });
  const maritalStatus = useWatch({ control, name: 'maritalStatus' });
  const { scrollRef, savePosition, scrollToFirst } = useScrollToFirstError<keyof ProfessionalDetailsForm>();

  const [onFormSubmit, isSaving] = useBankChange(async (form: ProfessionalDetailsForm) => {
    handleClickEvent(cta.Continue);
    const { user } = useStore.getState();
    if (!user) return;
    await updateProfessionalDetails(user.id, professionalDetailsToSend(form, options.addressType));
    showSuccessToast('sccuess_message.success');
    return () => pushOnce('auth', { screen: 'declaration' });
  }, handleRefusal);

  return (
    <ScreenFrame
      header={<AuthHeader showProgress progressInPercent={75} onBack={goHome} />}
      isBusy={isSaving}
      scrollRef={scrollRef}
      footer={
        <Button
          size="large"
          label={t('home.continue')}
          // The bank also wants the name of the address type, which the known details don't contain.
          disabled={options.addressType.length === 0}
          isLoading={isSaving}
          onPress={handleSubmit(onFormSubmit, faults =>
            scrollToFirst(Object.keys(faults) as (keyof ProfessionalDetailsForm)[]),
          )}
        />
      }
    >
      <Text accessibilityRole="header" variant="text20SB" color="primaryText">
        {t('auth.verify_your_details')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing4" marginBottom="spacing20">
        {t('auth.verify_your_details_sub_header')}
      </Text>
      <Box gap={20}>
        <Choice
          control={control}
          savePosition={savePosition}
          labelKey="label"
          name="maritalStatus"
          label={t('auth.martial_status')}
          data={options.maritalStatusList}
        />
        {isMarried(maritalStatus) && (
          <Box onLayout={savePosition('spouseName')}>
            <TextInputField
              control={control}
              rules={requiredNameValidation}
              name="spouseName"
              label={t('auth.spouse_name')}
            />
          </Box>
        )}
        <Box onLayout={savePosition('birthCity')}>
          <TextInputField
            control={control}
            rules={{ ...requiredFieldValidation, ...cityNameValidation }}
            name="birthCity"
            label={t('auth.city_birth')}
          />
        </Box>
        <Choice
          control={control}
          savePosition={savePosition}
          searchable
          name="country"
          label={t('auth.country_birth')}
          data={options.countryList}
        />
        <Choice
          control={control}
          savePosition={savePosition}
          name="occupation"
          label={t('auth.occupation')}
          data={options.occupation}
        />
        <Choice
          control={control}
          savePosition={savePosition}
          name="sourceOfFunds"
          label={t('auth.source_of_fund')}
          data={options.sourceOfFunds}
        />
        <Choice
          control={control}
          savePosition={savePosition}
          name="grossAnnualIncome"
          label={t('auth.gross_income')}
          data={options.IncomeSlab}
        />
        <Box onLayout={savePosition('fatherName')}>
          <TextInputField
            control={control}
            rules={requiredNameValidation}
            name="fatherName"
            label={t('auth.father_name')}
          />
        </Box>
        <Choice
          control={control}
          savePosition={savePosition}
          name="addressTypeId"
          label={t('auth.address_type')}
          data={options.addressType}
        />
      </Box>
    </ScreenFrame>
  );
}

interface ChoiceProps {
  control: Control<ProfessionalDetailsForm>;
  savePosition: (name: keyof typeof CHOICE_IDS) => (event: LayoutChangeEvent) => void;
  name: keyof typeof CHOICE_IDS;
  label: string;
  data: Option[];
  labelKey?: 'name' | 'label';
  searchable?: boolean;
}

/** A required select field with one of the bank's lists. */
function Choice({ name, savePosition, labelKey = 'name', ...field }: ChoiceProps) {
  const { requiredFieldValidation } = useCommonValidations();
  const { data } = field;
  // The bank may know an answer that it no longer offers. The field looks empty then.
  const isOffered = (answer: unknown) => data.length === 0 || data.some(({ id }) => id === answer);
  return (
    <Box onLayout={savePosition(name)}>
      <DropDown
        name={name}
        rules={{
          ...requiredFieldValidation,
          validate: answer => isOffered(answer) || requiredFieldValidation.required,
        }}
        labelKey={labelKey}
        {...field}
        valueKey="id"
        testIdKey={CHOICE_IDS[name]}
      />
    </Box>
  );
}
