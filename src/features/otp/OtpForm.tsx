import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { ErrorText } from '#/components/global/fields/ErrorText';
import { PinValidationCode } from '#/components/global/fields/PinValidationCode';
import { ModalCloseIcon } from '#/components/global/sheets/ModalCloseIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { ResendLink } from './ResendLink';
import type { OtpEntry } from './useOtpEntry';

const CODE_LENGTH = 6;

/** The test identifiers of a sheet's elements. */
export type OtpFormIds = Record<keyof typeof testIds.OTPVerificationKey, string>;

interface OtpFormProps {
  entry: OtpEntry;
  onClose: () => void;
  /** Replaces the field for the code when no more attempts are left. */
  failure?: ReactNode;
  /** Called by the button below that. */
  onNext?: () => void;
  /** The text about the attempts that are left after a wrong code. */
  wrongCode?: (attemptsLeft: number) => string;
  /** Replaces the link to send the code by e-mail. */
  channelLink?: ReactNode;
  /** The customer has to do something else first. */
  disabled?: boolean;
  /** Shown above the button. */
  children?: ReactNode;
  ids?: OtpFormIds;
}

/** The field for a code, with links to send it again or to another address. */
export function OtpForm({
  entry,
  onClose,
  failure,
  onNext,
  wrongCode,
  channelLink,
  disabled,
  children,
  ids = testIds.OTPVerificationKey,
}: OtpFormProps) {
  const { t } = useTranslation();
  const { input, address, code, setCode, channel, attemptsLeft, isVerifying, isSwitching } = entry;
  return (
    <Box width="100%">
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <Text variant="text18SB" color="primaryText" {...testID(ids.otp_verification)}>
          {t('auth.verify_otp').trim()}
        </Text>
        <ModalCloseIcon
          alignSelf="center"
          onCloseIconPress={onClose}
          {...testID(ids.otp_verification_cross_btn)}
        />
      </Box>
      <Text
        variant="text14"
        color="greyText"
        marginTop="spacing8"
        {...testID(ids.otp_verification_send_on_message)}
      >
        {address?.sentTo}
      </Text>
      {failure || (
        <PinValidationCode
          ref={input}
          type="otp"
          autoFocus={false}
          value={code}
          setValue={setCode}
          disableCodeField={isVerifying}
        />
      )}
      {!failure && attemptsLeft !== undefined && (
        <ErrorText
          variant="text12"
          color="error"
          marginTop="spacing8"
          {...testID(ids.otp_verification_remaing_attempts)}
        >
          {wrongCode?.(attemptsLeft) ??
            t('deposit_otp.please_enter_valid_otp_attempts_left', { totalAttempts: attemptsLeft })}
        </ErrorText>
      )}
      <Box
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="space-between"
        marginTop="spacing16"
        marginBottom="spacing24"
        gap={scale(12)}
      >
        {!failure && (
          <ResendLink
            key={channel}
            onResend={entry.resend}
            testIdkey={ids.otp_verification_resend_btn}
            counterKey={ids.otp_verification_resend_otp_counter}
            textKey={ids.otp_verification_resend_otp_btn}
          />
        )}
        {channelLink}
        {channelLink === undefined && channel === 'mobile' && (
          <ClickableText
            variant="text14SB"
            color="activeTint"
            containerStyle={{ marginLeft: 'auto' }}
            disabled={isVerifying || isSwitching}
            onPress={entry.switchChannel}
            testIdkey={ids.otp_verification_send_on_email_instead}
          >
            {t('otp_authentication.send_on_email_instead')}
          </ClickableText>
        )}
      </Box>
      {children}
      <Button
        size="large"
        label={t(failure ? 'common.next' : 'common.verify_continue')}
        disabled={!failure && (disabled || code.length < CODE_LENGTH)}
        isLoading={isVerifying}
        onPress={failure ? onNext : entry.verify}
        buttonKey={ids.otp_verification_continue}
      />
    </Box>
  );
}
