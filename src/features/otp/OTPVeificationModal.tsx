import { type RefObject, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { type CodeInput, PinValidationCode } from '#/components/global/fields/PinValidationCode';
import { ModalCloseIcon } from '#/components/global/sheets/ModalCloseIcon';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import type { ApiErrorBody } from '#/core/http/outcome';
import { showErrorToast, showSuccessToast } from '#/core/toasts';
import { CrossTickIcon } from '#/icons';
import type { SentOtp } from './api';
import { SYSTEM_CODE } from './limits';
import { ResendLink } from './ResendLink';
import type { OtpService, OtpStep } from './useOtpStep';

const ids = testIds.OTPVerificationKey;
const { pages, cta } = analyticsKeys;

const CODE_LENGTH = 6;
/** What the bank allows for, until it says how many are left. */
const ATTEMPTS = 2;

/** Takes the code that confirms a change. `useOtpStep` opens it. */
export function OTPVeificationModal({ open, service }: OtpStep) {
  const { handleClickEvent } = useHandleAdobeEvents(pages.DEPOSIT_OTP_VERIFICATION);
  /** Stays while the sheet slides away; whenever it opens, it starts afresh. */
  const [visit, setVisit] = useState({ open, count: 0, isMaxAttempt: false });
  if (open && open !== visit.open) setVisit({ open, count: visit.count + 1, isMaxAttempt: false });
  const input = useRef<CodeInput>(null);

  const finish = (reference?: string) => {
    handleClickEvent(cta.Yes);
    open?.answer(reference);
  };
  const close = () => finish();
  return (
    <SwipeableModal
      isVisible={open !== null}
      isVisibileModalOverlyTitle
      alignItems="flex-start"
      onSwipeComplete={close}
      onBackdropPress={visit.isMaxAttempt ? close : undefined}
      onModalShow={() => input.current?.focusInput()}
    >
      {visit.isMaxAttempt ? (
        <AttemptsUsedUp onClose={close} />
      ) : (
        <CodeEntry
          key={visit.count}
          service={service}
          sent={visit.open?.question}
          input={input}
          onVerified={finish}
          onClose={close}
          onMaxAttempt={() => setVisit({ ...visit, isMaxAttempt: true })}
        />
      )}
    </SwipeableModal>
  );
}

interface CodeEntryProps {
  service: OtpService;
  /** Absent until the sheet first opens. */
  sent?: SentOtp;
  input: RefObject<CodeInput | null>;
  onVerified: (reference: string) => void;
  onClose: () => void;
  onMaxAttempt: () => void;
}

function CodeEntry({ service, sent, input, onVerified, onClose, onMaxAttempt }: CodeEntryProps) {
  const { t } = useTranslation();
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(pages.DEPOSIT_OTP_VERIFICATION);
  const [channel, setChannel] = useState<'mobile' | 'email'>('mobile');
  const [code, setCode] = useState('');
  const [isVerifying, setIsVerifying] = useState(false);
  /** As the bank has last counted them. */
  const [attemptsLeft, setAttemptsLeft] = useState<number>();
  useEffect(handlePageLoadEvent, []);

  const reference = sent?.[channel]?.otpRefNo;
  const sendAgain = async (to: string) => {
    setCode('');
    input.current?.focusInput();
    try {
      await service.send(to);
      showSuccessToast('otp_authentication.otpSent');
    } catch (error) {
      showErrorToast(error);
    }
  };
  const resend = () => {
    handleClickEvent(cta.Resend_OTP);
    if (reference) sendAgain(reference);
  };
  const sendOnEmail = () => {
    handleClickEvent(cta.send_on_email_instead);
    setChannel('email');
    setAttemptsLeft(undefined);
    if (sent?.email?.otpRefNo) sendAgain(sent.email.otpRefNo);
  };

  const explain = ({ extra }: ApiErrorBody, error: unknown) => {
    const count = extra?.OTPVerificationCount;
    if (count !== undefined && count >= 0) setAttemptsLeft(Number(count));
    if (Number(extra?.systemcode) === SYSTEM_CODE.VERIFY_OTP_LIMIT_EXCEEDED) onMaxAttempt();
    else if (count === undefined || (attemptsLeft ?? ATTEMPTS) > ATTEMPTS) showErrorToast(error);
  };
  const verify = async () => {
    if (!reference) return;
    handleClickEvent(cta.Verify);
    setIsVerifying(true);
    try {
      onVerified((await service.verify(code, reference)) ?? '');
    } catch (error) {
      explain((error ?? {}) as ApiErrorBody, error);
    }
    setCode('');
    setIsVerifying(false);
    input.current?.focusInput();
  };

  if (sent && !reference) return <AddressNotFound onClose={() => setChannel('mobile')} />;
  return (
    <Box width="100%">
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <Text variant="text18SB" color="primaryText" {...testID(ids.otp_verification)}>
          {t('auth.verify_otp').trim()}
        </Text>
        <ModalCloseIcon onCloseIconPress={onClose} {...testID(ids.otp_verification_cross_btn)} />
      </Box>
      <Text
        variant="text14"
        color="greyText"
        marginTop="spacing8"
        {...testID(ids.otp_verification_send_on_message)}
      >
        {channel === 'mobile'
          ? t('deposit_otp.deposite_otp_send_on_mobile', { to: phoneNoMask(sent?.mobile.mobileNumber) })
          : t('deposit_otp.deposite_otp_send_on_email', { to: emailMaskFormat(sent?.email?.emailId) })}
      </Text>
      <PinValidationCode
        ref={input}
        type="otp"
        autoFocus={false}
        value={code}
        setValue={setCode}
        disableCodeField={isVerifying}
      />
      {attemptsLeft !== undefined && (
        <Text
          variant="text12"
          color="error"
          marginTop="spacing8"
          {...testID(ids.otp_verification_remaing_attempts)}
        >
          {t('deposit_otp.please_enter_valid_otp_attempts_left', { totalAttempts: attemptsLeft })}
        </Text>
      )}
      <Box
        flexDirection="row"
        justifyContent="space-between"
        marginTop="spacing16"
        marginBottom="spacing24"
        gap={scale(12)}
      >
        <ResendLink key={channel} onResend={resend} testIdkey={ids.otp_verification_resend_btn} />
        {channel === 'mobile' && (
          <ClickableText
            variant="text14SB"
            color="activeTint"
            onPress={sendOnEmail}
            testIdkey={ids.otp_verification_send_on_email_instead}
          >
            {t('otp_authentication.send_on_email_instead')}
          </ClickableText>
        )}
      </Box>
      <Button
        size="large"
        label={t('common.verify_continue')}
        disabled={code.length < CODE_LENGTH}
        isLoading={isVerifying}
        onPress={verify}
        buttonKey={ids.otp_verification_continue}
      />
    </Box>
  );
}

function AddressNotFound({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Box width="100%" alignItems="center">
      <CrossTickIcon width={scale(100)} height={scale(100)} />
      <Text variant="text18SB" color="primaryText" textAlign="center" marginTop="spacing20">
        {t('otp_authentication.unable_to_link')}
      </Text>
      <Text variant="text18SB" color="primaryText" textAlign="center" marginBottom="spacing24">
        {t('otp_authentication.email_address')}
      </Text>
      <Box width="100%">
        <Button
          size="large"
          label={t('common.okay')}
          onPress={onClose}
          buttonKey={ids.otp_verification_btn}
        />
      </Box>
    </Box>
  );
}

function AttemptsUsedUp({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Box width="100%" alignItems="center">
      <CrossTickIcon width={scale(100)} height={scale(100)} />
      <Text
        variant="text18SB"
        color="primaryText"
        textAlign="center"
        marginTop="spacing20"
        {...testID(ids.otp_verification_failed)}
      >
        {t('purchase_otp.otp_verification_failed')}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        textAlign="center"
        marginTop="spacing8"
        marginBottom="spacing24"
        {...testID(ids.otp_please_try_again_after_some_time)}
      >
        {t('deposit_otp.please_try_again_after_some_time')}
      </Text>
      <Box width="100%">
        <Button
          size="large"
          label={t('common.okay')}
          onPress={onClose}
          buttonKey={ids.otp_verification_continue_ok_btn}
        />
      </Box>
    </Box>
  );
}
