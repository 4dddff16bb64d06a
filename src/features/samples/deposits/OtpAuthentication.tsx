import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { OTPInputs } from '#/components/global/fields/OTPInputs';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { OtpAuthenticationIcon } from '#/icons';

/** A sample page for entering an OTP. Deposits are booked without one, so no screen leads here. */
export function OtpAuthentication() {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  return (
    <ScreenFrame
      background="splashBg"
      color="whiteText"
      title={t('diy.otp_authentication')}
      footer={<Button size="large" label={t('common.verify')} disabled />}
    >
      <Box alignItems="center" gap={16}>
        <OtpAuthenticationIcon />
        <Text variant="text20SB" color="primaryText">
          {t('diy.otp_header')}
        </Text>
        <Text variant="text14" color="greyText">
          OTP sent to 9876543210
        </Text>
        <OTPInputs value={code} setValue={setCode} />
        <Text variant="text14" color="greyText">
          Resend in 00:60s
        </Text>
      </Box>
    </ScreenFrame>
  );
}
