import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { CrossTickIcon } from '#/icons';
import type { OtpEntry } from './useOtpEntry';

const ids = testIds.OTPVerificationKey;

interface UnlinkedAddressProps {
  entry: OtpEntry;
  onClose: () => void;
}

/** Says that the bank has no phone number or e-mail address for the code. */
export function UnlinkedAddress({
  entry: { channel, isSwitching, switchChannel },
  onClose,
}: UnlinkedAddressProps) {
  const { t } = useTranslation();
  const isMobile = channel === 'mobile';
  return (
    <Box width="100%" alignItems="center">
      <CrossTickIcon width={scale(100)} height={scale(100)} />
      <Text variant="text18SB" color="primaryText" textAlign="center" marginTop="spacing20">
        {t('otp_authentication.unable_to_link')}
      </Text>
      <Text variant="text18SB" color="primaryText" textAlign="center" marginBottom="spacing24">
        {t(isMobile ? 'otp_authentication.mobile_no' : 'otp_authentication.email_address')}
      </Text>
      {isMobile && (
        <ClickableText
          variant="text14SB"
          color="activeTint"
          containerStyle={{ marginBottom: scale(24) }}
          disabled={isSwitching}
          onPress={switchChannel}
          testIdkey={ids.otp_verification_send_on_email_instead}
        >
          {t('otp_authentication.send_on_email_instead')}
        </ClickableText>
      )}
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
