import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Message } from '#/components/global/notices/Message';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import type { TextKey } from '#/core/i18n/i18n';
import { CrossTickIcon } from '#/icons';
import type { OtpFormIds } from './OtpForm';

interface OtpFailedProps {
  /** Says when another code is possible. */
  text?: TextKey;
  onClose: () => void;
  ids?: OtpFormIds;
}

/** Replaces the field for the code when no more codes can be sent or entered. */
export function OtpFailed({
  text = 'deposit_otp.please_try_again_after_some_time',
  onClose,
  ids = testIds.OTPVerificationKey,
}: OtpFailedProps) {
  const { t } = useTranslation();
  return (
    <Box width="100%" alignItems="center">
      <Message
        picture={<CrossTickIcon width={scale(100)} height={scale(100)} />}
        title={t('purchase_otp.otp_verification_failed')}
        titleKey={ids.otp_verification_failed}
        text={t(text)}
        textKey={ids.otp_please_try_again_after_some_time}
      />
      <Box width="100%" marginTop="spacing24">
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
