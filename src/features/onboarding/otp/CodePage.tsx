import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { PinValidationCode } from '#/components/global/fields/PinValidationCode';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { emailMaskFormat, phoneNoMask } from '#/components/global/text/masks';
import { usePageLoad } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { failureOf } from '#/core/http/failure';
import type { ApiErrorBody } from '#/core/http/outcome';
import { tellFailure } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { hideToasts, showErrorToast, showSuccessToast } from '#/core/toasts';
import { ResendLink } from '#/features/otp/ResendLink';
import { codeIn, onSms } from '#/platform/smsCode';
import { AuthHeader } from '../AuthHeader';

const ids = testIds.casUploadFlow;
const { pages, channel, cta } = analyticsKeys;

const CODE_LENGTH = 6;
/** The bank wants another code after too many wrong ones. */
const NEW_CODE_NEEDED = 1424;

interface CodePageProps {
  /** Where the code went. */
  number?: string;
  email?: string;
  /** As the analytics call it. */
  page?: string;
  /** The code confirms an order. */
  transaction?: boolean;
  /** Checks the code, and leads on. */
  onCode: (code: string) => Promise<void>;
  /** Has another one sent. */
  onResend: () => Promise<void>;
  onBack: () => void;
}

/** Takes a code once at a time, however it comes: an order must not be confirmed twice. */
export function CodePage({
  number,
  email,
  page = pages.OtpEntry,
  transaction,
  onCode,
  onResend,
  onBack,
}: CodePageProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(page, transaction ? undefined : channel.Onboarding);
  const isHindi = useStore(state => state.appLang === 'hi');
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const isVerifying = useRef(false);

  const resend = async () => {
    handleClickEvent(cta.ResendOTP);
    try {
      await onResend();
      showSuccessToast('otp_authentication.otpSent');
    } catch (error) {
      showErrorToast(error);
      if (!transaction) setCode('');
      return false;
    }
  };
  const verify = async (typed: string) => {
    if (isVerifying.current) return;
    isVerifying.current = true;
    setIsBusy(true);
    handleClickEvent(cta.Confirm);
    // What was said of the last code would stand beside the success of this one.
    hideToasts();
    await onCode(typed).then(() => setCode(''), explain);
    isVerifying.current = false;
    setIsBusy(false);
  };
  const explain = async (error: ApiErrorBody | undefined) => {
    tellFailure(useStore.getState().user?.id, error);
    // One that nobody has judged may still be right.
    if (failureOf(error) === 'refused') setCode('');
    if (Number(error?.extra?.systemcode) === NEW_CODE_NEEDED) await resend();
  };

  const read = useEffectEvent((message: string) => {
    const sent = codeIn(message);
    if (sent) verify(sent);
  });
  useEffect(() => onSms(message => read(message)), []);

  return (
    <ScreenFrame
      screenKey={ids.signup_otp_verify_screen}
      bar={
        <AuthHeader
          showProgress
          progressInPercent={20}
          transaction={transaction}
          onBack={() => {
            // An order that is being placed can't be given up any more.
            if (!transaction || !isVerifying.current) onBack();
          }}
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
        <Text
          accessibilityRole="header"
          variant="text20SB"
          color="primaryText"
          {...testID(ids.signup_otp_verify_screen_title)}
        >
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
          setValue={typed => {
            setCode(typed);
            if (typed.length === CODE_LENGTH) verify(typed);
          }}
          disableCodeField={isBusy}
          // After a wrong code the next one can be typed at once.
          autoFocus={!isBusy}
        />
      </Box>
      <ResendLink
        onResend={resend}
        testIdkey={ids.signup_otp_verify_resend_otp_time}
        waitingColor="lightPlaceHolder"
      />
    </ScreenFrame>
  );
}
