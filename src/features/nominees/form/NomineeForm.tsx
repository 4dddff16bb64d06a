import { useContext, useEffect, useState } from 'react';
import { Controller, type FieldErrors, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { CustomSeprator } from '#/components/global/blanks';
import { Button } from '#/components/global/buttons/Button';
import { DatePickerField } from '#/components/global/fields/DatePickerField';
import DropDown from '#/components/global/fields/DropDown';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { useFaultInSight } from '#/components/global/useFaultInSight';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { OptionContext } from '#/core/masterData/OptionContext';
import { goBack, navigate, useNavigationType } from '#/core/navigation';
import type { ScreenParams } from '#/core/routes';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { handleRefusal } from '#/features/onboarding/handleRefusal';
import { createNomineeDetails, updateNomineeDetails } from '../api';
import {
  ageInForm,
  depositNomineeOf,
  formOf,
  isMinorInForm,
  type NomineeFormValues,
  nomineeToSend,
} from '../codec';
import { guardianPanProblem, identityProblem, panOf, panOnRecord } from '../identity';
import { forgetNominees } from '../queries';
import { useIdentifiesNominees } from '../useIdentifiesNominees';
import { Address } from './Address';
import { NomineeHeader } from './NomineeHeader';
import { PercentageSlider } from './PercentageSlider';
import { ResidencyInfoSheet } from './ResidencyInfoSheet';
import { ResidentCard } from './ResidentCard';
import { useFormValidations } from './useFormValidations';

const ids = testIds.nomineeKeys;
const { pages, channel, cta } = analyticsKeys;

const OLDEST = 100;
const TOAST_TIME = 6000;

/** The parts of the page, each with its fields: the first one with a fault is brought into view. */
const SECTIONS = {
  person: ['name', 'relationshipId', 'dateOfBirth', 'email', 'contactNumber'],
  identity: ['identity'],
  address: ['nominee'],
  guardian: ['guardianName', 'guardianRelation', 'guardianPan', 'guardian'],
} satisfies Record<string, (keyof NomineeFormValues)[]>;
type Section = keyof typeof SECTIONS;

export function NomineeForm({
  FDJounery = false,
  items,
  isEditing = false,
  saveNominee,
  nomineesList = [],
}: ScreenParams<'auth', 'cnuNominee'>) {
  const { t } = useTranslation();
  const navigation = useNavigationType();
  /** A deposit needs no more than a name, an address and a guardian. */
  const isIdentified = useIdentifiesNominees() && !FDJounery;
  const { relation, minorRelation } = useContext(OptionContext);
  const rules = useFormValidations();
  const user = useStore(state => state.user);
  const mayScroll = useStore(
    state => state.appFirestoreConfigs?.appConfigs?.isScrollOnErrorInNomineeForm_V1 && isIdentified,
  );
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(
    pages.AddEditNominee,
    channel.Onboarding,
  );
  const { control, handleSubmit, getValues, setValue, getFieldState, trigger, clearErrors } =
    useForm<NomineeFormValues>({
      defaultValues: formOf(items),
      mode: 'all',
    });
  const [isSaving, setIsSaving] = useState(false);
  const [isInfoShown, setIsInfoShown] = useState(false);
  const { scrollRef, placeOf, showFirst } = useFaultInSight<Section>();
  useEffect(handlePageLoadEvent, []);

  const isMinor = isMinorInForm(useWatch({ control, name: 'dateOfBirth' }));
  const onRecord = formOf(items);
  /** A child is reached through the customer. */
  const contactsOf = (isChild: boolean) => ({
    email: onRecord.email || (isChild && user?.email) || '',
    contactNumber: onRecord.contactNumber || (isChild && user?.contactNumber) || '',
  });
  useEffect(() => {
    for (const field of ['email', 'contactNumber'] as const) {
      // What somebody has typed stays.
      if (getValues(field) === contactsOf(!isMinor)[field]) setValue(field, contactsOf(isMinor)[field]);
    }
  }, [isMinor]);

  const investorPan = user?.investorDetails?.identificationNumber;
  const checkIdentity = (identity: NomineeFormValues['identity']) => {
    const problem = identityProblem(identity, {
      investor: investorPan,
      guardian: isMinor ? getValues('guardianPan') : undefined,
      nominees: nomineesList.filter(({ nomineeId }) => nomineeId !== items?.nomineeId).map(panOnRecord),
    });
    return problem ? t(problem) : true;
  };
  const checkGuardianPan = (pan: string) => {
    if (!isIdentified && !pan) return true;
    const problem = isIdentified
      ? guardianPanProblem(pan, investorPan, panOf(getValues('identity')))
      : guardianPanProblem(pan);
    return problem ? t(problem) : true;
  };
  /** The two PANs are compared: what was wrong with one may be mended in the other. */
  const checkAgain = (field: 'identity' | 'guardianPan') => {
    if (getFieldState(field).invalid) trigger(field);
  };

  const send = async (form: NomineeFormValues) => {
    const nominee = nomineeToSend(form, isIdentified);
    if (isEditing && items) await updateNomineeDetails(items, nominee, isIdentified);
    else await createNomineeDetails(nominee);
    forgetNominees();
    if (navigation.isFocused()) goBack();
  };
  const save = async (form: NomineeFormValues) => {
    setIsSaving(true);
    try {
      await send(form);
    } catch (error) {
      handleRefusal(error, navigation);
    }
    setIsSaving(false);
  };
  const handOver = (form: NomineeFormValues) => {
    const relationName = relation.find(({ id }) => id === form.relationshipId)?.name;
    saveNominee?.(depositNomineeOf(form, relationName, items));
    navigate('fd_journey', { screen: 'review_order' });
  };
  const submit = (form: NomineeFormValues) => {
    handleClickEvent(cta.Add_Nominee);
    if (ageInForm(form.dateOfBirth) >= OLDEST) {
      return showErrorToast({ message: 'auth.nominee_dob_error_100', visibilityTime: TOAST_TIME });
    }
    return FDJounery ? handOver(form) : save(form);
  };
  const showFault = (faults: FieldErrors<NomineeFormValues>) => {
    const sections = Object.keys(SECTIONS) as Section[];
    if (mayScroll) showFirst(sections.filter(name => SECTIONS[name].some(field => field in faults)));
  };

  return (
    <ScreenFrame
      bar={<NomineeHeader isEditing={isEditing} />}
      scrollRef={scrollRef}
      foot={
        <Button
          size="large"
          label={t(isEditing ? 'auth.update_nominee_details' : 'auth.add_nominee')}
          isLoading={isSaving}
          onPress={handleSubmit(submit, showFault)}
          buttonKey={ids.add}
        />
      }
    >
      <Box gap={20} onLayout={placeOf('person')}>
        <Text variant="text18SB" color="primaryText">
          {t('auth.personal_details')}
        </Text>
        <TextInputField
          {...{ control, rules: rules.name }}
          name="name"
          label={t('auth.nominee_name')}
          maxLength={35}
          testId={ids.name}
          errorMsgKey={ids.required_name_field}
        />
        <DropDown
          {...{ control, rules: rules.required }}
          name="relationshipId"
          label={t('auth.relation_with_you')}
          data={relation}
          labelKey="name"
          valueKey="id"
          testIdKey={testIds.nomineeFormKeys.drop_down_label_Relation}
          errorMsgKey={ids.required_relation_field}
        />
        <DatePickerField
          {...{ control, rules: rules.required }}
          name="dateOfBirth"
          label={t('common.dob')}
          errorMsgKey={ids.required_dob_field}
        />
        {isIdentified && (
          <>
            <TextInputField
              {...{ control, rules: rules.email }}
              name="email"
              label={t('common.email_id')}
              keyboardType="email-address"
              autoCapitalize="none"
              maxLength={120}
              errorMsgKey={ids.required_emailid_field}
            />
            <TextInputField
              {...{ control, rules: rules.mobile }}
              name="contactNumber"
              label={t('common.contactNumber')}
              keyboardType="number-pad"
              maxLength={10}
              errorMsgKey={ids.required_mobile_number_field}
            />
          </>
        )}
      </Box>
      <CustomSeprator />
      {isIdentified && (
        <>
          <Box onLayout={placeOf('identity')}>
            <Controller
              {...{ control, rules: { validate: checkIdentity } }}
              name="identity"
              render={({ field, fieldState }) => (
                <ResidentCard
                  value={field.value}
                  onChange={(identity, isTyped) => {
                    setValue('identity', identity, { shouldValidate: isTyped });
                    if (!isTyped) clearErrors('identity');
                    checkAgain('guardianPan');
                  }}
                  items={items}
                  errMsg={fieldState.error?.message}
                  onPressInfoIcon={() => setIsInfoShown(true)}
                />
              )}
            />
          </Box>
          <CustomSeprator />
        </>
      )}
      {!FDJounery && (
        <>
          <Controller
            {...{ control }}
            name="percentage"
            render={({ field }) => (
              <PercentageSlider percentage={field.value} setPercentage={field.onChange} />
            )}
          />
          <CustomSeprator />
        </>
      )}
      <Box onLayout={placeOf('address')}>
        <Address {...{ control, setValue }} identifier="nominee" label={t('common.address')} />
      </Box>
      {isMinor && (
        <Box gap={20} marginTop="spacing30" onLayout={placeOf('guardian')}>
          <Text variant="text18SB" color="primaryText">
            {t('common.guardian_details')}
          </Text>
          <TextInputField
            {...{ control, rules: rules.guardianName }}
            name="guardianName"
            label={t('common.guardian_name')}
            maxLength={35}
            testId={ids.guard_name}
            errorMsgKey={ids.required_guardian_name_field}
          />
          <DropDown
            {...{ control, rules: rules.required }}
            name="guardianRelation"
            label={t('common.guardian_nominee')}
            data={minorRelation}
            labelKey="name"
            valueKey="id"
            testIdKey={ids.drop_down_label_Guardian_Relation_with_Nominee}
            errorMsgKey={ids.required_guardian_relation_field}
          />
          <TextInputField
            {...{ control, rules: { validate: () => checkGuardianPan(getValues('guardianPan')) } }}
            name="guardianPan"
            label={t('common.guardian_pan')}
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={10}
            onChangeCallback={pan => {
              setValue('guardianPan', pan.toUpperCase(), { shouldValidate: true });
              checkAgain('identity');
            }}
            testId="guard_pan"
            errorMsgKey={ids.required_guardian_pan_field}
          />
          {!isIdentified && (
            <Address {...{ control, setValue }} identifier="guardian" label={t('common.guardian_address')} />
          )}
        </Box>
      )}
      <ResidencyInfoSheet isVisible={isInfoShown} onClose={() => setIsInfoShown(false)} />
    </ScreenFrame>
  );
}
