import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { DatePickerField } from '#/components/global/fields/DatePickerField';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { DebitCardDetail } from '#/components/global/lists/DebitCardDetail';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { pause } from '#/core/clock';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat, subtractDaysFromcurrentDate } from '#/core/dates';
import { errors } from '#/core/errors';
import { isUnauthorised } from '#/core/http/failure';
import { goBack, navigate, useNavigationType, useOnNavigationFocus, useParams } from '#/core/navigation';
import { panRegx } from '#/core/patterns';
import { RemoveUserData, withdrawSignIn } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { AuthHeader } from '../AuthHeader';
import { CustomerWarningModal } from '../CustomerWarningModal';
import { handleRefusal } from '../handleRefusal';
import { leaveOnboarding } from '../shared/leaveOnboarding';
import { type BankAuthPage, openBankAuth } from '../shared/openBankAuth';
import { PanField } from '../shared/PanField';
import { type Identification, markAsNewToBank, retryAuthCode, updatePanOrDOB } from './api';
import { BirthdayModal } from './BirthdayModal';
import {
  type Finding,
  findingOf,
  findingOfRefusal,
  MFRTA_ERROR_STATUS_CODE,
  missingDetailsIn,
  PAN_AADHAAR_STATUS_TYPE_BASED_ON_CODE,
} from './findings';
import { NoSavingsAccountSheet, type WithoutAccount } from './NoSavingsAccountSheet';
import { PanAadhaarStatusModal } from './PanAadhaarStatusModal';
import { RegistrarSheet } from './RegistrarSheet';
import { type BirthdayGreeting, birthDateProblem, birthdayGreeting } from './rules';

const ids = testIds.casUploadFlow;
const { pages, channel, cta } = analyticsKeys;

/** A sheet has slid away by then. */
const BETWEEN_SHEETS = 500;
const TRIES = 3;
const TRY_AGAIN_AFTER = 3000;

/** What stands over the form. Only one thing at a time. */
type Open =
  | Extract<Finding, { kind: 'blocked' | 'panAadhaar' | 'registrar' }>
  | { kind: 'birthday'; type: BirthdayGreeting; next: Open | null }
  | { kind: 'bankLogin'; page: BankAuthPage }
  | { kind: 'noAccount' }
  | { kind: 'retry' };

/** Who has signed up proves to be a customer of the bank, by date of birth or PAN. */
export function Pan() {
  const { t } = useTranslation();
  const params = useParams<'auth', 'pan'>();
  const navigation = useNavigationType();
  const deviceInfo = useStore(state => state.deviceInfo);
  const deviceId = params.deviceId ?? deviceInfo?.deviceId ?? deviceInfo?.id;
  const isCasFlow = useStore(state => state.isCasFlow);
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(
    pages.PanDobEntry,
    isCasFlow ? channel.Onboarding_CAS : channel.Onboarding,
  );
  const [kind, setKind] = useState<Identification['kind']>('dob');
  const [date, setDate] = useState('');
  const [pan, setPan] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [open, setOpen] = useState<Open | null>(() => {
    const { isOpenWarningModal, appUserStatus = 0, remarks } = params;
    return isOpenWarningModal ? { kind: 'blocked', appUserStatus, remarks: String(remarks ?? '') } : null;
  });
  const given: Identification = kind === 'dob' ? { kind, date } : { kind, pan };
  const isComplete = kind === 'dob' ? date !== '' : panRegx.test(pan);

  useEffect(handlePageLoadEvent, []);
  useOnNavigationFocus(() => {
    const { errorCodeFromKERVO = 0, remarks, retryDeviceBinding } = params;
    const status = PAN_AADHAAR_STATUS_TYPE_BASED_ON_CODE[errorCodeFromKERVO];
    if (status) setOpen({ kind: 'panAadhaar', status });
    else if (errorCodeFromKERVO === MFRTA_ERROR_STATUS_CODE) {
      setOpen({ kind: 'registrar', missing: missingDetailsIn(remarks) });
    } else if (retryDeviceBinding) setOpen({ kind: 'retry' });
  }, params);

  const pickDate = (picked: Date) => {
    const problem = birthDateProblem(picked);
    if (problem) showErrorToast(problem);
    else setDate(formatDateWithCustomFormat(picked, dateFormats.YYYY_MM_DD));
  };

  const identify = async () => {
    const { user } = useStore.getState();
    if (!user) return;
    handleClickEvent(cta.Continue);
    setIsBusy(true);
    const finding = await updatePanOrDOB(given, user.id, deviceId).then(findingOf, findingOfRefusal);
    setIsBusy(false);
    // Whoever has turned back meanwhile is somebody else by now.
    if (navigation.isFocused()) await follow(finding);
  };
  const follow = async (finding: Finding) => {
    switch (finding.kind) {
      case 'sessionOver':
        showErrorToast(errors.LoginSessionExpired);
        return leaveOnboarding();
      case 'refused':
        return handleRefusal(finding.error, navigation);
      case 'newToBank':
        return greet(noAccountStep());
      case 'bankCustomer':
        return greet({ kind: 'bankLogin', page: finding.reply });
      default:
        return setOpen(finding);
    }
  };
  /** Remembers what was entered, and what comes next waits for the good wishes, when they are due. */
  const greet = (next: Open | null) => {
    useStore.setState({ marketValue: false, DOB: date, pan });
    const type = birthdayGreeting(date);
    if (type) setOpen({ kind: 'birthday', type, next });
    else if (next) setOpen(next);
    else goOnWithoutAccount();
  };
  const afterBirthday = async (next: Open | null) => {
    setOpen(null);
    await pause(BETWEEN_SHEETS);
    if (!navigation.isFocused()) return;
    if (next) setOpen(next);
    else goOnWithoutAccount();
  };

  /** The newer way asks first what to do; the older one goes straight on. */
  const noAccountStep = (): Open | null =>
    useStore.getState().appFirestoreConfigs?.appConfigs?.isNewNTBFlow ? { kind: 'noAccount' } : null;
  const goOnWithoutAccount = () =>
    navigate(
      'auth',
      kind === 'pan' ? { screen: 'setPin', params: { ntb: true } } : { screen: 'EmailIdAndPan' },
    );
  const decide = async (choice: WithoutAccount) => {
    const { user } = useStore.getState();
    if (!user) return;
    if (choice === 'account') {
      setIsBusy(true);
      try {
        await markAsNewToBank(user.id);
        setOpen(null);
        goOnWithoutAccount();
      } catch (error) {
        showErrorToast(error);
      }
      return setIsBusy(false);
    }
    setOpen(null);
    if (choice !== 'number') return;
    await RemoveUserData();
    navigate('auth', { screen: 'signUp' });
  };

  const authenticate = (page: BankAuthPage) => {
    setOpen(null);
    openBankAuth(page, deviceId);
  };
  /** A session that is just being renewed gets another chance; any other failure ends the journey. */
  const retry = async () => {
    const { user } = useStore.getState();
    if (!user) return;
    setIsBusy(true);
    for (let tries = 1; ; tries += 1) {
      try {
        const page = await retryAuthCode(user.id, deviceId);
        setIsBusy(false);
        return navigation.isFocused() && authenticate(page);
      } catch (error) {
        const isRenewed = isUnauthorised(error) && tries < TRIES;
        if (!isRenewed) {
          showErrorToast(error);
          setIsBusy(false);
          return explore(cta.JustExploreTheApp);
        }
      }
      await pause(TRY_AGAIN_AFTER);
    }
  };

  const explore = async (click: string) => {
    handleClickEvent(click);
    setOpen(null);
    setIsBusy(true);
    await leaveOnboarding();
  };
  const exploreApp = () => explore(cta.JustExploreTheApp);
  const leave = async () => {
    const { verifyingExistingUser, setVerifiyingExistingUser } = useStore.getState();
    if (!verifyingExistingUser) return navigate('landing', { screen: 'home' });
    if (open?.kind === 'retry') return exploreApp();
    setVerifiyingExistingUser(false);
    await withdrawSignIn();
    goBack();
  };

  return (
    <ScreenFrame
      bar={<AuthHeader showProgress progressInPercent={30} onBack={leave} />}
      foot={
        <Button
          size="large"
          label={t('home.continue')}
          disabled={!isComplete}
          isLoading={isBusy}
          onPress={identify}
          buttonKey={ids.signup_enter_pan_btn_continue}
        />
      }
    >
      <Text variant="text20SB" color="primaryText" {...testID(ids.signup_enter_pan_screen_title)}>
        {t('auth.quick_identification')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing4">
        {t('auth.quick_identification_sub_text')}
      </Text>
      <Box flexDirection="row" gap={24} marginVertical="spacing12">
        <RadioButton
          label={t('common.birth_date')}
          isChecked={kind === 'dob'}
          radioBtnKey={ids.signup_enter_pan_dob_radio}
          valueKey={ids.signup_enter_pan_dob_radio}
          onPress={() => {
            handleClickEvent(cta.Dob);
            setKind('dob');
          }}
        />
        <RadioButton
          label={t('common.pan')}
          isChecked={kind === 'pan'}
          radioBtnKey={ids.signup_enter_pan_radio}
          valueKey={ids.signup_enter_pan_radio}
          onPress={() => {
            handleClickEvent(cta.Pan);
            setKind('pan');
          }}
        />
      </Box>
      {kind === 'dob' ? (
        <DatePickerField
          label={t('common.birth_date')}
          value={formatDateWithCustomFormat(date, dateFormats.DDMMYYYY_SLASH)}
          onDateSelect={pickDate}
          // Nobody signs up as a newborn: this saves most customers a long way on the wheel.
          startsAt={subtractDaysFromcurrentDate(30, 'year').toDate()}
        />
      ) : (
        <PanField pan={pan} onChange={setPan} testId={ids.signup_enter_pan_radio_input} />
      )}
      <CustomerWarningModal
        isVisible={open?.kind === 'blocked'}
        errorMsg={open?.kind === 'blocked' ? open : undefined}
        submitBtn={exploreApp}
      />
      <PanAadhaarStatusModal
        isPanAadhaarLinked={open?.kind === 'panAadhaar' ? open.status : undefined}
        onSubmit={exploreApp}
      />
      <RegistrarSheet
        missing={open?.kind === 'registrar' ? open.missing : undefined}
        onExplore={() => explore(cta.ExploreTheApp)}
      />
      <BirthdayModal
        type={open?.kind === 'birthday' ? open.type : undefined}
        onProceed={() => open?.kind === 'birthday' && afterBirthday(open.next)}
      />
      <DebitCardDetail
        isVisible={open?.kind === 'bankLogin'}
        handleProceed={() => open?.kind === 'bankLogin' && authenticate(open.page)}
      />
      <NoSavingsAccountSheet
        given={open?.kind === 'noAccount' ? given : undefined}
        isBusy={isBusy}
        onChoice={handleClickEvent}
        onConfirm={decide}
      />
      <BottomModalWithDualButton
        isVisible={open?.kind === 'retry'}
        title={t('common.KERVO_retry_title')}
        description={params.message || t('common.KERVO_retry_subtitle')}
        leftButtonLabel={t('common.cancel')}
        leftButtonDisabled={isBusy}
        onPressLeftButton={exploreApp}
        rightButtonLabel={t('common.retry')}
        rightButtonIsLoading={isBusy}
        onPressRightButton={retry}
      />
    </ScreenFrame>
  );
}
