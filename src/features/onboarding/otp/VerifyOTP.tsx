import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { PinValidationCode } from '#/components/global/fields/PinValidationCode';
import { DebitCardDetail } from '#/components/global/lists/DebitCardDetail';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { phoneId } from '#/core/cache';
import { errors } from '#/core/errors';
import type { ApiErrorBody } from '#/core/http/outcome';
import { goBack, navigate, useNavigationType, useParams } from '#/core/navigation';
import { RemoveUserData } from '#/core/session/removal';
import { tellCustomer } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { hideToasts, showErrorToast, showSuccessToast } from '#/core/toasts';
import { generateOTP as sendOrderOtp } from '#/features/cart/orderApi';
import { confirmOrder } from '#/features/cart/orderOtp';
import { ResendLink } from '#/features/otp/ResendLink';
import { codeIn, onSms } from '#/platform/smsCode';
import { AuthHeader } from '../AuthHeader';
import { openBankAuth } from '../shared/openBankAuth';
import { generateOTP, type VerifiedOtp, verifyOtp } from '../signUp/api';
import { goOnAfterOtp, takeIn } from './afterSignUpOtp';

const ids = testIds.casUploadFlow;
const { pages, channel, cta } = analyticsKeys;

const CODE_LENGTH = 6;
/** The bank wants another code after too many wrong ones. */
const NEW_CODE_NEEDED = 1424;

/** Takes the code that was sent to the customer: on the way in, or to confirm an order. */
export function VerifyOTP() {
  const params = useParams<'auth', 'verifyOTP'>();
  // Opened again for another number or order, it starts afresh.
  return <Verification key={`${params.contactNumber}/${params.otpCartItem}/${params.isResetMpin}`} />;
}

function Verification() {
  const { t } = useTranslation();
  const params = useParams<'auth', 'verifyOTP'>();
  const { contactNumber, countryCode = '', email, signUp, transaction, otpCartItem, currentPage } = params;
  const navigation = useNavigationType();
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(
    currentPage ?? pages.OtpEntry,
    transaction ? undefined : channel.Onboarding,
  );
  const ownNumber = useStore(state => state.user?.contactNumber);
  const isHindi = useStore(state => state.appLang === 'hi');
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [toAuthenticate, setToAuthenticate] = useState<VerifiedOtp>();
  const isVerifying = useRef(false);

  useEffect(handlePageLoadEvent, []);
  useEffect(
    () =>
      onSms(text => {
        const sent = codeIn(text);
        if (sent) verify(sent);
      }),
    [],
  );

  const signIn = async (otp: string) => {
    const deviceUniqueId = await phoneId();
    if (!deviceUniqueId) throw new Error(errors.PleaseTryAgain);
    const verified = await verifyOtp({ contactNumber, countryCode, otp, deviceUniqueId });
    // Whoever turns back while the bank answers stays out.
    const user = navigation.isFocused() && (await takeIn(verified, () => navigation.isFocused()));
    if (!user) return;
    if (verified.isOnboarding === false) return setToAuthenticate(verified);
    await goOnAfterOtp(user, verified.deviceId);
  };
  const resend = async () => {
    handleClickEvent(cta.ResendOTP);
    try {
      if (otpCartItem) await sendOrderOtp(otpCartItem);
      else {
        const { isOtherProducts = false, isResetMpin = false } = params;
        await generateOTP({ contactNumber: contactNumber ?? '', countryCode, isOtherProducts, isResetMpin });
      }
      showSuccessToast('otp_authentication.otpSent');
    } catch (error) {
      showErrorToast(error);
      if (!otpCartItem) setCode('');
      return false;
    }
  };
  /** Once at a time, however the code comes: an order must not be confirmed twice. */
  const verify = async (otp: string) => {
    if (isVerifying.current) return;
    isVerifying.current = true;
    setIsBusy(true);
    handleClickEvent(cta.Confirm);
    // What was said of the last code would stand beside the success of this one.
    hideToasts();
    try {
      await (transaction ? confirmOrder(otp, params) : signIn(otp));
      setCode('');
    } catch (error) {
      tellCustomer(useStore.getState().user?.id, () => showErrorToast(error));
      const needsNewCode = Number((error as ApiErrorBody)?.extra?.systemcode) === NEW_CODE_NEEDED;
      if ((error as ApiErrorBody)?.statusCode) setCode('');
      if (needsNewCode) await resend();
    }
    isVerifying.current = false;
    setIsBusy(false);
  };
  const type = (typed: string) => {
    setCode(typed);
    if (typed.length === CODE_LENGTH) verify(typed);
  };

  const leave = async () => {
    // An order that is being placed can't be given up any more.
    if (transaction && isVerifying.current) return;
    const { forgotMpin, setResetDevice } = useStore.getState();
    if (forgotMpin) setResetDevice(true);
    if (forgotMpin || transaction) return goBack();
    await RemoveUserData({ isFromOTP: true });
    navigate('landing', { screen: 'home' });
  };
  const authenticate = () => {
    setToAuthenticate(undefined);
    if (toAuthenticate) openBankAuth(toAuthenticate, toAuthenticate.deviceId);
  };

  const number = contactNumber || (transaction ? undefined : ownNumber);
  return (
    <ScreenFrame
      screenKey={ids.signup_otp_verify_screen}
      bar={
        <AuthHeader
          showProgress
          progressInPercent={20}
          signUp={signUp}
          transaction={transaction}
          onBack={leave}
        />
      }
      foot={
        <Button
          size="large"
          label={t('common.confirm')}
          disabled={code.length < CODE_LENGTH}
          isLoading={isBusy}
          onPress={() => verify(code)}
          buttonKey={ids.signup_otp_verify_btn_verify_and_continue}
        />
      }
    >
      <Box gap={8}>
        <Text variant="text20SB" color="primaryText" {...testID(ids.signup_otp_verify_screen_title)}>
          {t('auth.verification_code_header')}
        </Text>
        <Text variant="text14" color="greyText" {...testID(ids.signup_otp_verify_sent_number)}>
          {t('auth.verification_code_subheader')}
          <Text variant="text14SB" color="primaryText">
            {t('auth.six_digit_otp')}
          </Text>
          {t('auth.to')}
          {phoneNoMask(number)}
          {number && email ? t('auth.and_text') : ''}
          {email ? emailMaskFormat(email) : ''}
          {isHindi && t('auth.send_to')}
        </Text>
      </Box>
      <Box marginBottom="spacing20">
        <PinValidationCode
          type="otp"
          value={code}
          setValue={type}
          disableCodeField={isBusy}
          // After a wrong code the next one can be typed at once.
          autoFocus={!isBusy}
        />
      </Box>
      <ResendLink onResend={resend} testIdkey={ids.signup_otp_verify_resend_otp_time} />
      <DebitCardDetail isVisible={toAuthenticate !== undefined} handleProceed={authenticate} />
    </ScreenFrame>
  );
}
