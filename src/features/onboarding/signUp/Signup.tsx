import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useOnboardingChannel } from '#/core/analytics/useOnboardingChannel';
import { goBack, navigate, useOnNavigationFocus, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { DPSCUnsecureNetworkModal } from '#/features/threats/DPSCUnsecureNetworkModal';
import { MaliciousModal } from '#/features/threats/MaliciousModal';
import { UnsafeKeyboardIcon } from '#/icons';
import { isAndroid } from '#/platform/build';
import { KeyloggerModule } from '#/platform/keyLogger';
import { AuthHeader } from '../AuthHeader';
import { PermissionModal } from '../permissions/PermissionModal';
import { BetaTestOngoingModal } from './BetaTestOngoingModal';
import { PhoneNumberInput } from './PhoneNumberInput';

const ids = testIds.keyboadrdLoggerProtectionPopupKeys;
const { pages } = analyticsKeys;

/** If the phone can't tell, the keyboard counts as the phone's own. */
const checkCustomInputMethod = () => KeyloggerModule.isUsingCustomInputMethod().catch(() => false);

function useLeave() {
  const { isCasFlow, changePinFlow } = useParams<'auth', 'signUp'>();
  return () => {
    const { forgotMpin, pinFromSetting } = useStore.getState();
    useStore.setState({
      preLoginFd: false,
      preLoginInsurance: false,
      forgotMpin: false,
      pinFromSetting: false,
    });
    if (forgotMpin) return navigate('signInMpin');
    if (pinFromSetting || (changePinFlow && isCasFlow)) return goBack();
    navigate('landing', { screen: changePinFlow ? 'more' : 'home' });
  };
}

/**
 * The first step of a sign-up, or of a new MPIN: the customer's phone number. `PhoneNumberInput` requests the code, and
 * opens the next step.
 */
export function Signup() {
  const { t } = useTranslation();
  const isPermissionDue = useStore(state => state.isEnablePermissionModal);
  const isWarned = useStore(state => state.lookoutNetworkData !== null);
  const { handlePageLoadEvent } = useHandleAdobeEvents(pages.MobileNumberEntry, useOnboardingChannel());
  const leave = useLeave();
  const [waitingNumber, setWaitingNumber] = useState('');
  const [hasForeignKeyboard, setHasForeignKeyboard] = useState(false);
  // Once this screen has shown a sheet of its own, the warning about harmful apps waits for a later screen.
  const [canWarn, setCanWarn] = useState(true);
  if ((waitingNumber || hasForeignKeyboard) && canWarn) setCanWarn(false);

  useOnNavigationFocus(() => {
    handlePageLoadEvent();
    if (isAndroid) checkCustomInputMethod().then(setHasForeignKeyboard);
  });

  return (
    <ScreenFrame
      header={<AuthHeader showProgress signUp onBack={leave} />}
      screenKey={testIds.casUploadFlow.mobile_number_screen}
    >
      <PhoneNumberInput isFocused={!isPermissionDue && !isWarned} onWaitingList={setWaitingNumber} />
      <BetaTestOngoingModal
        isModalVisible={waitingNumber !== ''}
        mobileNumber={waitingNumber}
        onCloseBetaTestModal={() => {
          setWaitingNumber('');
          navigate('landing', { screen: 'home' });
        }}
      />
      <BottomModalWithSingleButton
        isVisible={!isPermissionDue && hasForeignKeyboard}
        isVisibileModalOverlyTitle
        headerIcon={<UnsafeKeyboardIcon />}
        title={t('keyboard_logger.unsecured_keyboard_title')}
        titleKey={ids.keyboard_logger_popup_title}
        description={t('keyboard_logger.unsecured_keyboard_msg')}
        descriptionKey={ids.keyboard_logger_popup_description}
        buttonLabel={t('common.proceed_anyway')}
        buttonKey={ids.keyboard_logger_popup_proceed_anyway_btn}
        onPress={() => setHasForeignKeyboard(false)}
      />
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={canWarn} setCanShow={setCanWarn} />
      <PermissionModal />
    </ScreenFrame>
  );
}
